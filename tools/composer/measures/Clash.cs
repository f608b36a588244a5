using Cangming.Composer.Scores;

namespace Cangming.Composer.Measures;

/// <summary>Two notes that rub against each other for longer than a passing note may.</summary>
sealed record Clash(double Bar, string First, string Second, double Beats)
{
    public override string ToString() => $"Bar {Bar}: {First} rubs against {Second} for {Beats} beats";

    private const double Passing = 0.5;

    /// <summary>Steps and their inversions, within two octaves, that sound together in parts of the scores.</summary>
    public static IEnumerable<Clash> Find(params IEnumerable<Score> scores)
    {
        var parts = scores.SelectMany(score => score.Parts).ToList();
        return
            from first in parts
            from second in parts.Skip(parts.IndexOf(first) + 1)
            from one in first.Notes
            from other in second.Notes
            let beats = Math.Min(one.End, other.End) - Math.Max(one.Start, other.Start)
            where beats > Passing && Math.Abs(one.Pitch - other.Pitch) is 1 or 2 or 10 or 11 or 13
            orderby one.Start
            select new Clash(Math.Floor(Math.Max(one.Start, other.Start) / ScoreReader.BeatsPerBar) + 1, $"{first.Instrument} {one.Pitch}", $"{second.Instrument} {other.Pitch}", beats);
    }
}
