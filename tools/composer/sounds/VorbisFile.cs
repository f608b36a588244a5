/*
 * Writes stereo sound as Ogg Vorbis and reads it back. Write sends three header packets first,
 * then feeds the encoder portion by portion and moves finished packets into pages and pages into
 * the file. LeadTo puts extra samples in front of each channel beforehand: the channel's own end
 * for a loop, silence otherwise.
 */
using Cangming.Composer.Scores;
using NVorbis;
using OggVorbisEncoder;

namespace Cangming.Composer.Sounds;

static class VorbisFile
{
    private const float Quality = 0.5f;
    private const int Portion = 1024;

    /// <summary>So many samples go before the first that decoders give back.</summary>
    private const int LeadIn = 1024;

    /// <summary>Writes Ogg Vorbis. The same sound makes the same file.</summary>
    /// <param name="loops">Whether its end leads to its start, which keeps the seam smooth.</param>
    public static void Write(string file, Stereo sound, bool loops)
    {
        var info = VorbisInfo.InitVariableBitRate(2, Score.SampleRate, Quality);
        // A fixed serial number, as a random one would make the bytes differ each time.
        var stream = new OggStream(1);
        stream.PacketIn(HeaderPacketBuilder.BuildInfoPacket(info));
        stream.PacketIn(HeaderPacketBuilder.BuildCommentsPacket(new Comments()));
        stream.PacketIn(HeaderPacketBuilder.BuildBooksPacket(info));
        using var target = File.Create(file);
        // Vorbis wants its sound to begin on a fresh page, so the headers are flushed here.
        WritePages(stream, target, force: true);

        var state = ProcessingState.Create(info);
        float[][] channels = [LeadTo(sound.Left, loops), LeadTo(sound.Right, loops)];
        // The end itself is included, so that a length of exactly 2048 gets a third, empty pass.
        // Without it no portion would be short and the end of the stream would never be written.
        for (var start = 0; start <= channels[0].Length; start += Portion)
        {
            var length = Math.Min(Portion, channels[0].Length - start);
            if (length > 0)
            {
                state.WriteData(channels, length, start);
            }

            if (length < Portion)
            {
                state.WriteEndOfStream();
            }

            while (!stream.Finished && state.PacketOut(out var packet))
            {
                stream.PacketIn(packet);
                WritePages(stream, target, force: false);
            }
        }

        // Pages that are not full yet come out only by force.
        WritePages(stream, target, force: true);
    }

    public static Stereo Read(string file)
    {
        using var reader = new VorbisReader(file);
        // TotalSamples counts each moment once, while the samples of both ears lie here in turn,
        // left first.
        var samples = new float[reader.TotalSamples * 2];
        for (var count = 0; count < samples.Length;)
        {
            // One call may give fewer samples than asked for, so it goes on from where the last
            // stopped.
            count += reader.ReadSamples(samples, count, samples.Length - count);
        }

        return new Stereo([.. samples.Where((_, i) => i % 2 == 0)], [.. samples.Where((_, i) => i % 2 == 1)]);
    }

    /// <summary>
    /// A loop must have at least LeadIn samples, or the span throws.
    /// </summary>
    private static float[] LeadTo(float[] channel, bool loops) => [.. loops ? channel.AsSpan(channel.Length - LeadIn) : new float[LeadIn], .. channel];

    private static void WritePages(OggStream stream, Stream target, bool force)
    {
        while (stream.PageOut(out var page, force))
        {
            target.Write(page.Header);
            target.Write(page.Body);
        }
    }
}
