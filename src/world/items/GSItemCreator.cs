namespace Cangming.World;

/// <summary>Makes every new item, with its id and its random attributes.</summary>
public static class GSItemCreator
{
    /// <summary>The highest id handed out or loaded.</summary>
    public static int maxCreateId { get; private set; }

    public static int GetCreateNewId() => ++maxCreateId;

    public static void UpdateMaxCreateId(int id) => maxCreateId = Math.Max(maxCreateId, id);

    /// <summary>A new item that lies nowhere yet; null without such a template.</summary>
    public static GSItem? Create(int typeId, int num) => throw new NotImplementedException();
    public static void InitEquipAtt(GSItem item) => throw new NotImplementedException();

    /// <summary>Adds one drawn attribute of the group to those of the spirit.</summary>
    public static void AddSpriteAtt(GSItem item, int id) => throw new NotImplementedException();
}
