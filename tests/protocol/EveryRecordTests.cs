/*
 * Runs the same checks over the records that Sample finds by reflection, so a newly added record
 * is covered without a new test. Sample fills a record from a seeded Random, which makes failures
 * repeatable, and Wire turns it into bytes and back. Results are compared as text, as bytes, or
 * value by value with AssertSameValues, which also sees fields that carry no flag.
 */
namespace Cangming.Tests.Protocol;

/// <summary>What holds for each record of the game, whatever its fields.</summary>
public class EveryRecordTests
{
    public static TheoryData<string> All => [.. Sample.Records.Keys];

    /// <summary>
    /// Records that are structs are left out, since the merge test needs a mask.
    /// </summary>
    public static TheoryData<string> Masked => [.. Sample.Records.Keys.Where(name => Sample.Records[name].IsClass)];

    [Theory, MemberData(nameof(All))]
    public void Arrives_as_it_was_sent(string name)
    {
        var sent = Sample.Create(name, new Random(1));
        var bytes = Wire.Encode(sent);

        var received = Wire.Decode(Sample.Empty(name), bytes);

        Assert.Equal(sent.ToString(), received.ToString());
        Assert.Equal(bytes, Wire.Encode(received));
    }

    [Theory, MemberData(nameof(All))]
    public void Copy_for_sending_equals_what_would_arrive(string name)
    {
        dynamic sent = Sample.Create(name, new Random(2));
        DataObject copy = sent.CopyForSend();

        Assert.Equal(sent.ToString(), copy.ToString());
        Assert.Equal(Wire.Encode(sent), Wire.Encode(copy));
    }

    [Theory, MemberData(nameof(All))]
    public void Cleared_record_equals_a_new_one(string name)
    {
        var record = Sample.Create(name, new Random(3));
        record.Clear();

        // Equal bytes alone would not do: an unflagged field is not sent, so a stale value in it
        // shows up only in the comparison of values.
        Assert.Equal(Wire.Encode(Sample.Empty(name)), Wire.Encode(record));
        AssertSameValues(Sample.Empty(name), record);
    }

    [Theory, MemberData(nameof(Masked))]
    public void Merging_a_full_record_takes_over_every_value_and_no_flag(string name)
    {
        dynamic source = Sample.Create(name, new Random(4));
        dynamic merged = Sample.Create(name, new Random(5));
        // Filling the record set its flags; they are cleared here so that any flag found after
        // Update must come from Update.
        merged.SetMaskValue(0);

        merged.Update(source);

        Assert.True(merged.MaskFlagEmpty);
        AssertSameValues(source, merged);
        AssertSameValues(source, source.Clone());
    }

    [Theory, MemberData(nameof(All))]
    public void Random_bytes_end_in_a_record_or_a_logged_error(string name)
    {
        var random = new Random(6);
        for (var round = 0; round < 200; round++)
        {
            var bytes = new byte[4 + random.Next(1, 400)];
            random.NextBytes(bytes);
            // The first four bytes give the length of the rest: a buffer of 14 bytes starts with
            // 10.
            BitConverter.TryWriteBytes(bytes, bytes.Length - 4);
            // Small counts lead deeper into the record than random ones.
            for (var i = 4; i < bytes.Length; i++)
            {
                // About a third of the bytes stay random, the others become 0, 1 or 2.
                bytes[i] = random.Next(3) == 0 ? bytes[i] : (byte)random.Next(3);
            }

            var buffer = new ByteBuffer(bytes, 0, bytes.Length);

            var before = GC.GetAllocatedBytesForCurrentThread();
            DataObjectExtension.Read(buffer, () => Sample.Empty(name));

            // However damaged the record is, reading must end exactly at its end, so that a
            // following message could still be read.
            Assert.Equal(bytes.Length, ((IReadableBuffer)buffer).Position);
            // A message is at most 403 bytes long, so a huge count claimed in it must not lead to
            // a huge allocation.
            Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 50_000);
        }
    }

    /// <summary>Compares all fields, flagged or not.</summary>
    private static void AssertSameValues(DataObject expected, DataObject actual)
    {
        foreach (var property in expected.GetType().GetProperties().Where(property => property.DeclaringType == expected.GetType()))
        {
            if (property.GetValue(expected) is DataObject nested)
            {
                AssertSameValues(nested, (DataObject)property.GetValue(actual)!);
            }
            else
            {
                Assert.Equivalent(Text(property.GetValue(expected)), Text(property.GetValue(actual)));
            }
        }
    }

    /// <summary>
    /// Joins the elements of a list by their text, so 1, null, 3 gives "1,,3". A string is a
    /// sequence too and is therefore excepted. Null and the empty string come out alike.
    /// </summary>
    private static string Text(object? value) => value is System.Collections.IEnumerable and not string
        ? string.Join(",", ((System.Collections.IEnumerable)value).Cast<object?>())
        : Convert.ToString(value)!;
}
