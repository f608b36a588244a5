using Cangming.Game.Display;

namespace Cangming.Game.UI.Views;

/// <summary>What is known of a monster on the sea.</summary>
public sealed partial class MonsterView : GameView
{
    public MonsterView()
    {
        InitializeComponent();
        panel.CloseClicked += (_, _) => Close();
    }

    public EntityTmpl? tmpl { get; private set; }

    public int entityId { get; private set; }

    public override bool OnBeforeOpen(object? param)
    {
        if (param is GameEntity entity)
        {
            SetData(entity);
        }

        return param is GameEntity;
    }

    public void SetData(GameEntity entity)
    {
        (tmpl, entityId) = (entity.tmpl, entity.id);
        card.Show(tmpl);
    }
}
