namespace Cangming.Player;

/// <summary>Sends rubbish, and keeps a family that can take it.</summary>
public sealed class RubbishPlayer(Window window, GSWorld world, RandomSource random)
{
    private const int FewMembers = 12;
    private const int Storage = 500;

    private readonly GSForce family = world.playerForce!;
    private readonly RubbishCommands commands = new(world, random);

    /// <summary>What was sent last, for whoever finds the damage.</summary>
    public string LastCommand { get; private set; } = "";

    public void Play(int times)
    {
        Supply();
        for (var i = 0; i < times; i++)
        {
            var (route, record) = commands.Next();
            LastCommand = $"{route} {record}";
            window.Ask(route, record);
        }
    }

    /// <summary>A family that has nothing left has nothing to go wrong with.</summary>
    private void Supply()
    {
        while (family.actors.Count < FewMembers)
        {
            world.AddNewActor(UnitCreateTmpl.Find(11)!, family);
        }

        if (family.itemMgr.maxSize < Storage)
        {
            family.itemMgr.AddSpaceSize(Storage);
        }

        family.AddMoney(2000);
        int[] items = [.. ItemTmpl.configs.Keys];
        family.itemMgr.AddNewItem(items[random.Next(items.Length)], random.Next(1, 20));
    }
}
