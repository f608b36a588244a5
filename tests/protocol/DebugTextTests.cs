/*
 * Pins the debug text of records: nesting by tabs, lists in braces, and fields of masked records
 * shown when flagged, even if they hold null or nothing.
 */
namespace Cangming.Tests.Protocol;

public class DebugTextTests
{
    [Fact]
    public void Shows_flagged_fields_and_children()
    {
        var team = new FightTeamData();
        team.AddToActors(new FightTeamActor { actorId = 1, name = "沧溟" });
        var item = new ItemData { name = null, num = -2, spriteDevelop = true };
        item.AddNullToAtt();
        item.AddNewToAtt();
        // Asking for the list with true flags it, so it is printed although it is empty.
        item.GetSpriteAtt(true);
        var production = new S2C_SyncProduceTeamData();
        production.data.speed = 1.5f;
        // Sets index 1 of the array, which is printed whole as {0,8,0}.
        production.data.SetActorId(1, 8);

        Assert.Equal("""
            FightTeamData{
            	actors = {
            		FightTeamActor{
            			actorId = 1,
            			name = 沧溟,
            			x = 0,
            			z = 0,
            		}
            	},
            }
            """, Lines(team));
        Assert.Equal("""
            ItemData{
            	num = -2,
            	spriteDevelop = True,
            	name = ,
            	att = {
            		null,
            		AttEffectData{
            		}
            	},
            	spriteAtt = {
            	},
            }
            """, Lines(item));
        Assert.Equal("""
            S2C_SyncProduceTeamData{
            	data = ProduceTeamData{
            		actorId = {0,8,0},
            		speed = 1.5,
            	},
            }
            """, Lines(production));
    }

    private static string Lines(DataObject record)
    {
        // Once the \r\n pairs are removed, a leftover \n would be a bare line end, which fails.
        // The pairs then become \n to match the expected text.
        var text = record.ToString()!;
        Assert.DoesNotContain('\n', text.Replace("\r\n", ""));
        return text.Replace("\r\n", "\n");
    }
}
