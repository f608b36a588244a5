namespace Cangming.Config;

/// <summary>The game's settings. Lists of four go by the world's difficulty.</summary>
public sealed partial class GAMECFG
{
    public int maxTalentCount = 10; // that a child inherits
    [Between(0, 3)] public int debugShowMapGrid = 2;
    [AtLeast(1)] public int findPathMaxWidth = 1000;
    [AtLeast(1)] public int findPathMaxHeight = 1000;
    [AtLeast(1)] public int findPathMaxTimes = 50000; // steps of a search
    public int maxAdjustDirectionMoveBlock = 3;
    [Unread] public int headTextSizeUnit = 26;
    [Unread] public int headTextSizeTittle = 26;
    [AtLeast(1)] public int headTextSizeLoot = 22; // names on the map
    [AtLeast(0)] public int enableWarFogGaussianBlur;
    public int defaultUnlockDifficulty;
    public bool enableDownloadABInBackground;
    [AtLeast(1)] public int eventMaxExcuteNumOneFrame = 99; // events in a pass of the world
    [Entries(4)] public int[] playerProtectionTime = [30, 30, 30, 30]; // years
    [Entries(4), AtLeast(1)] public int[] mortalMeritsConvert = [50000, 30000, 10000, 5000]; // mortals for a merit
    [Entries(4)] public int[] npcIslandMaxSupplementaryNewActorsNumEvery10Years = [1, 1, 2, 2];
    [Entries(4)] public int[] npcAddExpSpeedAdd = [0, 0, 10, 30]; // percent
    public float onePeriodTimeLength = 1; // seconds
    public int maxShowAdVideoTimesOneDay = 3;
    public int maxAdVideoTalentRewardTimes = 100;
    public float normalAccelerationMultiple = 2.0011122f; // fastest speed that costs nothing
    public float FOV_Distance_Min = 7.2f;
    public float FOV_Distance_Max = 21.599998f;
    public float FOV_Distance_Def = 10.8f;
    public int adVideoPlayCD = 60; // seconds
    public int adVideoPlayGetRewardMinDuration = 3; // seconds
    [Entries(10)] public float[] fightPosX1 = [-260, -260, -260, -260, -260, -460, -460, -460, -460, -460];
    [Entries(10)] public float[] fightPosY1 = [180, 90, 0, -90, -180, 180, 90, 0, -90, -180];
    [Entries(10)] public float[] fightPosX2 = [260, 260, 260, 260, 260, 460, 460, 460, 460, 460];
    [Entries(10)] public float[] fightPosY2 = [180, 90, 0, -90, -180, 180, 90, 0, -90, -180];
    public int foreignInsultFriendship = 100; // lost by a mean gift
    public int foreignMarryProb;
    [AtLeast(1)] public int islandMaxFov = 50;
    public int geniusRankAge = 100;
    [AtLeast(0)] public int crossVersionMaxRetainMerits = 1000;
    public int gameWorldEntitiesMaxCount = 200;
    [Unread] public int islandRoundEntitiesMaxCount = 5;
    [Between(1, 90)] public int serverFps = 20; // passes of the world a second
    [AtLeast(1)] public int clientFps = 40;
    [Unread] public int maxPupil = 10;
    [Unread] public int teacherAddSkill = 5000;
    [AtLeast(1)] public int bloodTalentValue = 20; // purity for each talent of a bloodline
}
