/*
 * Draws a battle for an exploration step from the flat triggerBattles triples, which are grouped
 * into one weighted selector per step on first use and kept in the row.
 */
namespace Cangming.Config;

public sealed partial class EntityTmpl
{
    private Dictionary<int, WeightSelector>? triggerBattleWeightSelectors;

    /// <summary>The group of monsters that a relic's explorers meet at that step; 0 for none.</summary>
    public int RandomSelectBattleId(int progress)
    {
        if (triggerBattleWeightSelectors == null)
        {
            InitTriggerBattleWeightSelectors();
        }

        return triggerBattleWeightSelectors!.TryGetValue(progress, out var battles) ? battles.RandomSelectKey() : 0;
    }

    public void InitTriggerBattleWeightSelectors()
    {
        var steps = new Dictionary<int, WeightSelector>();
        // An incomplete tail is dropped. The numbers 1, 10, 30, 1, 11, 70 give step 1 a single
        // selector with group 10 at weight 30 and group 11 at 70.
        foreach (var battle in triggerBattles.Chunk(3).Where(three => three.Length == 3))
        {
            if (!steps.TryGetValue(battle[0], out var battles))
            {
                steps[battle[0]] = battles = new WeightSelector();
            }

            battles.AddWeight(battle[1], battle[2]);
        }
        // Stored only when complete, so a failure while building doesn't leave a partial cache.
        triggerBattleWeightSelectors = steps;
    }
}
