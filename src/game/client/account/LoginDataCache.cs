/*
 * Holds the login of this run in memory and keeps the list of visited servers in the stored
 * settings, so only the latter outlives the run. OnEnterServSuccess feeds both the current server
 * and the history, which is read back and parsed at each call.
 */
using System.Globalization;

namespace Cangming.Game.Client;

/// <summary>Who is logged in, and the servers that the player has been on.</summary>
public sealed class LoginDataCache
{
    private const string ServsSetting = "loginedServs";
    private const char Separator = '#';

    private LoginResponse? loginedData;
    private short enterServId;

    public static LoginDataCache Instance { get; } = new();

    /// <summary>
    /// True before the first login and again after ClearLoginedData.
    /// </summary>
    public bool HadNoLoginedData => loginedData is null;

    public void SetLoginedData(LoginResponse data) => loginedData = data;

    public LoginResponse? GetLoginedData() => loginedData;

    public void ClearLoginedData() => loginedData = null;

    /// <summary>
    /// Null without a login, and also when the data is of another type than T.
    /// </summary>
    public T? GetThirdLoginedData<T>() where T : class => loginedData?.thirdData as T;

    public void OnEnterServSuccess(short servId)
    {
        AddHistoricalLoginedServs(servId);
        enterServId = servId;
    }

    public short GetEnterServId() => enterServId;

    public string GetEnterServName() => CustomServerlistData.Instance?.TryGetServerName(enterServId) ?? "";

    /// <summary>The last one at the end.</summary>
    public List<short> GetHistoricalLoginedServs()
    {
        var ids = new List<short>();
        foreach (var part in StoredSettings.Instance.GetString(ServsSetting).Split(Separator))
        {
            // A part that is no short number is skipped, so a damaged entry costs only itself.
            if (short.TryParse(part, NumberStyles.Integer, CultureInfo.InvariantCulture, out var id))
            {
                ids.Add(id);
            }
        }

        return ids;
    }

    public void AddHistoricalLoginedServs(short servId)
    {
        var ids = GetHistoricalLoginedServs();
        // Each server stands once, the latest last: with 3#5#7 stored, entering 5 gives 3#7#5, and
        // entering 7 writes nothing.
        if (ids.Count == 0 || ids[^1] != servId)
        {
            ids.Remove(servId);
            ids.Add(servId);
            StoredSettings.Instance.SetString(ServsSetting, string.Join(Separator, ids));
        }
    }
}
