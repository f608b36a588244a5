namespace Cangming.Game.UI;

/// <summary>Whose picture is whose. Children have pictures of their own; the face that they were born with shows when they are grown up.</summary>
public static class Portrait
{
    private const int LastYear = 14;
    private const int FirstBoy = 201;
    private const int FirstGirl = 204;
    private const int OfEach = 3;

    /// <summary>A face value as the person looks now.</summary>
    public static long FaceOf(ActorData actor) => actor.type != GSConstants.EAT_Role || actor.age > LastYear || actor.faceValue == 0
        ? actor.faceValue
        : (actor.sex == GSConstants.ES_Woman ? FirstGirl : FirstBoy) + (actor.id % OfEach);
}
