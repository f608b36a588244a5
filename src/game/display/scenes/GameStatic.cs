using Cangming.Engine.Bundles;

namespace Cangming.Game.Display;

/// <summary>What every world's scene shares, made with the first of them.</summary>
[InBundles("static")]
public sealed class GameStatic
{
    public static GameStatic? Instance { get; private set; }

    public static void CreateInstance(Template? template)
    {
        if (Instance is not null)
        {
            Log.Error("GameStatic CreateInstance failed! Instance Existed!");
            return;
        }

        Instance = template?.Instantiate() as GameStatic;
        if (Instance is null)
        {
            Log.Error("GameStatic CreateInstance failed! can't find component[GameStatic]");
        }
    }

    /// <summary>It has nothing that could grow stale.</summary>
    public void RefreshAll()
    {
    }
}
