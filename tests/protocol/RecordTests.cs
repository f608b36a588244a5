/*
 * Pins how records track, send, merge, copy and pool their fields. A record carries a mask with a
 * bit for each field: setters raise bits, a child's changes raise the bit in its holder, and
 * encoding, merging and copying go by these bits. Many tests therefore set the mask to 0 halfway,
 * so that what they find afterwards stems from the next step alone. Plain records without a mask
 * are compared by value.
 */
using vrel.game.quest;

namespace Cangming.Tests.Protocol;

public class RecordTests
{
    [Fact]
    public void Setter_flags_a_field_unless_a_smart_record_sees_no_change()
    {
        // The plain record flags num although 0 was its value already; the smart one, made with
        // true, ignores such a setting.
        var plain = new ItemData { num = 0 };
        var smart = new ItemData(true) { num = 0, name = null };
        Assert.True(plain.CheckMaskFlag(ItemData._FLAG_NUM));
        Assert.True(smart.MaskFlagEmpty);

        // Null and the empty string count as different, so this is a change.
        smart.name = "";
        Assert.True(smart.CheckMaskFlag(ItemData._FLAG_NAME));
    }

    [Fact]
    public void Child_reports_its_changes_to_the_record_that_holds_it()
    {
        var actor = new ActorData();
        var item = actor.AddNewToItems();
        actor.SetMaskValue(0);

        // Adding the grandchild flags the items of the actor two levels up, and emptying the
        // grandchild's own mask does not take that back.
        item.AddNewToAtt().SetMaskValue(0);
        Assert.True(actor.CheckMaskFlag(ActorData._FLAG_ITEMS));
        item.ClearAllMaskFlag();
        Assert.True(actor.MaskFlagEmpty);

        var message = new S2C_AddQuest();
        // A clone is not tied to the message, so changing it flags nothing there.
        message.quest.Clone().id = 1;
        Assert.True(message.MaskFlagEmpty);
        message.quest.id = 1;
        Assert.True(message.CheckMaskFlag(S2C_AddQuest._FLAG_QUEST));
    }

    [Fact]
    public void Only_flagged_fields_travel()
    {
        var change = new ActorAttention { attention = true };

        // The mask 2 has bit 1 set for attention, and 1 is its value, true. The actorId is not
        // sent, so the receiver below keeps its 7.
        Assert.Equal([2, 1], Wire.Encode(change));
        var received = Wire.Decode(new ActorAttention { actorId = 7 }, 2, 1);
        Assert.Equal((7, true), (received.actorId, received.attention));
        Assert.Equal([0], Wire.Encode(new ActorData()));
    }

    [Fact]
    public void Merging_changes_only_what_is_flagged()
    {
        var kept = new ActorData { id = 1, age = 30 };
        kept.AddToChildren(5);
        kept.AddToPupils(6);
        var change = new ActorData { age = 31 };
        // Flags the list while it is empty, which tells Update to empty the target's list too.
        // Pupils carry no flag and stay.
        change.GetChildren(true);

        kept.Update(change);

        Assert.Equal((1, 31), (kept.id, kept.age));
        Assert.Empty(kept.children);
        Assert.Equal([6], kept.pupils);
    }

    [Fact]
    public void Merging_a_record_with_itself_changes_nothing()
    {
        var actor = new ActorData();
        actor.AddToChildren(5);
        var item = actor.AddNewToItems();

        // Source and target share their lists here, so emptying the target before reading the
        // source would lose the children.
        actor.Update(actor);
        actor.Reset(actor);

        Assert.Equal([5], actor.children);
        Assert.Same(item, Assert.Single(actor.items));
    }

    [Fact]
    public void Children_are_copied_with_their_flagged_fields_alone()
    {
        var source = new ActorData();
        source.AddNewToItems().id = 1;
        source.AddNewToItems().id = 2;
        // The second item keeps id 2 but no longer flags it, so its copy has id 0; the null child
        // stays null in its place.
        source.items[1].SetMaskValue(0);
        source.AddNullToItems();

        foreach (var copy in new[] { source.Clone(), source.CopyForSend() })
        {
            Assert.Equal([1, 0, null], copy.items.Select(item => item?.id));
            // A copied child must report to the copy, not to the source it came from.
            copy.SetMaskValue(0);
            copy.items[0].num = 3;
            Assert.True(copy.CheckMaskFlag(ActorData._FLAG_ITEMS));
            Assert.Equal(0, source.items[0].num);
        }
    }

    [Fact]
    public void Copy_for_sending_leaves_out_what_is_not_flagged()
    {
        var actor = new ActorData { id = 1, age = 30, name = "" };
        actor.ClearMaskFlag(ActorData._FLAG_AGE);

        var copy = actor.CopyForSend();

        // Age lost its flag and falls back to 0; the empty name arrives as null, though its flag
        // is copied.
        Assert.Equal((1, 0, null), (copy.id, copy.age, copy.name));
        Assert.Equal(actor.GetMaskValue(), copy.GetMaskValue());
    }

    [Fact]
    public void Actor_has_no_occupation_until_one_is_set()
    {
        var actor = new ActorData();
        Assert.Equal(-1, actor.state);
        actor.state = 5;
        actor.Clear();
        Assert.Equal(-1, actor.state);
    }

    [Fact]
    public void Pooled_children_come_back_empty()
    {
        var actor = new ActorData();
        // The pool has room for one child, so of the two cleared below only the second is kept.
        actor.EnableCacheItems(1);
        var first = actor.AddNewToItems();
        first.id = 1;
        first.AddNewToAtt();
        var second = actor.AddNewToItems();
        second.id = 2;
        actor.ClearItems();
        // Taking a child from the pool must not clear the flag of its holder, which is checked
        // after the two calls below.
        actor.SetMaskValue(1L << ActorData._FLAG_ITEMS);

        Assert.Same(second, actor.__CreateItemsItem());
        Assert.NotSame(first, actor.__CreateItemsItem());
        Assert.True(actor.CheckMaskFlag(ActorData._FLAG_ITEMS));

        actor.items.Add(first);
        Assert.True(actor.__RecycleItems());
        Assert.Same(first, actor.__CreateItemsItem());
        Assert.Equal((0, 0), (first.id, first.GetAttCount()));
    }

    [Fact]
    public void Plain_records_compare_by_value()
    {
        var one = new FightTeamActor { actorId = 1, name = "沧" };
        // Builds a separate string object, so that equality has to come from the text and not from
        // the reference.
        var same = new FightTeamActor { actorId = 1, name = new string('沧', 1) };

        Assert.True(one == same && one.Equals((object)same));
        Assert.Equal(one.GetHashCode(), same.GetHashCode());
        same.x = 1;
        Assert.True(one != same);
    }

    [Fact]
    public void Damaged_child_costs_only_itself()
    {
        var actor = new ActorData();
        for (var id = 1; id <= 3; id++)
        {
            actor.AddNewToItems().id = id;
        }

        var bytes = Wire.Encode(actor);
        // The second item claims a field more than it holds.
        var second = bytes.Length - 2 * 9 + 4;
        // Each of the three items takes 9 bytes at the end, with its mask after the first four.
        // Checking for 1, the id alone, proves the offset right before the byte is damaged.
        Assert.Equal(1, bytes[second]);
        bytes[second] = 1 << ItemData._FLAG_NUM | 1 << ItemData._FLAG_ID;

        var received = Wire.Decode(new ActorData(), bytes);

        Assert.Equal([1, null, 3], received.items.Select(item => item?.id));
    }

    [Fact]
    public void Encoding_allocates_nothing()
    {
        var actor = Sample.Create("vrel.game.ActorData", new Random(7));
        var buffer = new ByteBuffer(65536, 1024);
        // The first run gets one-time allocations out of the way; only the second is measured.
        actor.Encode(buffer);
        buffer.Clear();

        var before = GC.GetAllocatedBytesForCurrentThread();
        actor.Encode(buffer);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }
}
