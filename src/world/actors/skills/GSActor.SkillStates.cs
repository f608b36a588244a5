/*
 * Keeps the state of each skill in step with majorSkillId and minorSkillNum, by which
 * UpdateSkillExp divides the practice. The change by id checks the request and hands on to the
 * change by skill, which undoes the old state before it enters the new one.
 */
namespace Cangming.World;

/// <summary>Which skills an actor practises: one major skill, several minor ones, and the rest not at all.</summary>
partial class GSActor
{
    public void SkillChangeState(int skillId, byte newState)
    {
        if (newState <= GSSkill.ESST_Minor && GetSkill(skillId) is { } skill)
        {
            SkillChangeState(skill, newState, true);
        }
    }

    public void SkillChangeState(GSSkill skill, byte newState, bool bSend)
    {
        if (skill.state == newState)
        {
            return;
        }

        // The present major skill steps down first. Doing it later would set majorSkillId to 0
        // after the new id was written.
        if (newState == GSSkill.ESST_Major && majorSkillId > 0 && GetSkill(majorSkillId) is { } major)
        {
            SkillChangeState(major, GSSkill.ESST_Minor, true);
        }

        // Uses the old state, so it must come before the assignment. With three minor skills,
        // raising one makes four when the old major joins them, and three again here.
        if (skill.IsMajor())
        {
            majorSkillId = 0;
        }
        else if (skill.IsMinor())
        {
            minorSkillNum--;
        }

        skill.state = newState;
        if (skill.IsMajor())
        {
            majorSkillId = skill.GetId();
        }
        else if (skill.IsMinor())
        {
            minorSkillNum++;
        }

        // ChangeSkillExp passes false because it sends the skill itself afterwards.
        if (bSend)
        {
            SendSyncSkillData(skill);
        }
    }

    public void SkillChangeLock(int skillId, bool isLock)
    {
        if (GetSkill(skillId) is { } skill)
        {
            skill.isLock = isLock;
            SendSyncSkillData(skill);
        }
    }

    public void SendSyncSkillData(GSSkill skill)
    {
        // Without a force or a channel nobody is told, but the change stands.
        if (force?.channel is { } channel)
        {
            channel.Send("GS.UpdateSkillData", skill.GetSnapData());
        }
    }
}
