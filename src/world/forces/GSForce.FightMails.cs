/*
 * Keeps a limited number of fight reports and replays and tells the window of each change to the
 * reports. Reports and replays are linked only by the fight's id and are trimmed separately, so a
 * report can be there without its replay. LookFightMail therefore looks for the report first and
 * then for the replay, while DelFightMail removes both.
 */
namespace Cangming.World;

/// <summary>The latest reports of the force's fights, and their replays.</summary>
partial class GSForce
{
    private const string DeleteFightMail = "S2C_DeleteFightMail";
    private const string NewFightMail = "GS.AddFightMail";

    /// <summary>The oldest first.</summary>
    public readonly List<FightMailData> fightMailList = [];

    /// <summary>By fight; the oldest first, and never saved.</summary>
    public readonly OrderedDictionary<int, S2C_FightResult> fightResultMap = [];

    /// <summary>Tells of a fight that ended just now.</summary>
    public void AddFightMail(int fightId, bool win, string title, string content) =>
        AddFightMail(new FightMailData { fightId = fightId, time = world.nowWorldTime, win = win, title = title, content = content });

    public void AddFightMail(FightMailData data)
    {
        // Makes room before adding, so a full list stays at the limit: with a limit of 50, the
        // 51st report pushes out the first. The window is told the id while the entry is still
        // there to be read.
        if (fightMailList.Count >= GSFightMgr.MaxFightMailNum)
        {
            Send(DeleteFightMail, new S2C_DeleteFightMail { id = fightMailList[0].fightId });
            fightMailList.RemoveAt(0);
        }

        fightMailList.Add(data);
        Send(NewFightMail, data.CopyForSend());
    }

    public void AddFightResult(int id, S2C_FightResult data)
    {
        // The first replay of a fight stays; a second one under the same id is dropped and pushes
        // nothing out.
        if (fightResultMap.ContainsKey(id))
        {
            return;
        }

        if (fightResultMap.Count >= GSFightMgr.MaxFightMailNum)
        {
            fightResultMap.RemoveAt(0);
        }

        fightResultMap.Add(id, data);
    }

    /// <summary>Deletes a report with its replay; 0 deletes them all.</summary>
    public void DelFightMail(int id)
    {
        // As 0 stands for all here, no fight may have 0 as its id.
        if (id == 0)
        {
            fightMailList.Clear();
            fightResultMap.Clear();
        }
        else
        {
            var index = fightMailList.FindIndex(mail => mail.fightId == id);
            if (index >= 0)
            {
                fightMailList.RemoveAt(index);
            }

            fightResultMap.Remove(id);
        }

        // Sent even if nothing was found under the id, and the 0 is passed on as it is.
        Send(DeleteFightMail, new S2C_DeleteFightMail { id = id });
    }

    public void LookFightMail(int id)
    {
        if (!fightMailList.Exists(mail => mail.fightId == id))
        {
            return;
        }

        if (fightResultMap.TryGetValue(id, out var replay))
        {
            Send("S2C_FightResult", replay.CopyForSend());
        }
        else
        {
            PushShowTip("这一战没有回放：或是未曾交手，或是读档之前的旧事。");
        }
    }

    public void PushInitFightMailData()
    {
        foreach (var mail in fightMailList)
        {
            Send(NewFightMail, mail.CopyForSend());
        }
    }
}
