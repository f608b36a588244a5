using Cangming.Composer.Instruments;
using Cangming.Composer.Scores;

namespace Cangming.Composer.Measures;

/// <summary>How long flutes play without a rest. People manage about 12 seconds.</summary>
static class Breath
{
    public static double Longest(Score score) =>
        (from part in score.Parts
         where Instrument.Find(part.Instrument) is Flute
         from breath in Flute.Breaths(part.Notes)
         select (breath[^1].End - breath[0].Start) * score.SamplesPerBeat / Score.SampleRate).DefaultIfEmpty().Max();
}
