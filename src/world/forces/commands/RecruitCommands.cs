/*
 * Registers the answer to a candidate and the settings of automatic recruiting, passing the
 * record's fields to the sender's force. No range is checked here and no reply is sent from here.
 */
namespace Cangming.World;

/// <summary>Candidates, and the filters for them.</summary>
static class RecruitCommands
{
    /// <summary>
    /// Root, talent and attention filters are switched one place at a time by index and auto, while
    /// flair and wuxin each carry a single value. The last three routes say AutoRecruit but call
    /// methods named without Auto.
    /// </summary>
    public static readonly ForceCommand[] All =
    [
        ForceCommand.Of<C2S_RecruitActor>("C2S_RecruitActor", static (force, it) => force.RecruitActor(it.actorId, it.agree)),
        ForceCommand.Of<C2S_ChangeAutoRecruit>("C2S_ChangeAutoRecruit", static (force, it) => force.ChangeAutoRecruit(it.auto)),
        ForceCommand.Of<C2S_ChangeAutoRecruitRoot>("C2S_ChangeAutoRecruitRoot",
            static (force, it) => force.ChangeAutoRecruitRoot(it.index, it.auto)),
        ForceCommand.Of<C2S_ChangeAutoRecruitTalent>("C2S_ChangeAutoRecruitTalent",
            static (force, it) => force.ChangeAutoRecruitTalent(it.index, it.auto)),
        ForceCommand.Of<C2S_ChangeAutoRecruitAttentionRoot>("C2S_ChangeAutoRecruitAttentionRoot",
            static (force, it) => force.ChangeRecruitAttentionRoot(it.index, it.auto)),
        ForceCommand.Of<C2S_ChangeAutoRecruitFlair>("C2S_ChangeAutoRecruitFlair",
            static (force, it) => force.ChangeRecruitFlair(it.value)),
        ForceCommand.Of<C2S_ChangeAutoRecruitWuxin>("C2S_ChangeAutoRecruitWuxin",
            static (force, it) => force.ChangeRecruitWuxin(it.value)),
    ];
}
