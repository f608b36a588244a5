/*
 * Turns lines of text into a Score, one instance for one score, since its state is not reset.
 * Lines that start with a space hold notes or define a pattern, the others change a setting or
 * begin a part. Each part is stored with its list of notes still empty, and the note lines after
 * it fill that same list while time moves on. Settings are looked up at the end, so they may stand
 * anywhere, but a key counts only for the notes read after it.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Cangming.Composer.Scores;

/// <summary>Reads a score in numbered notation. Tells file and line of what it can't read.</summary>
sealed partial class ScoreReader(string name)
{
    public const int BeatsPerBar = 4;

    /// <summary>Half tones of the seven steps above the first.</summary>
    private static readonly int[] steps = [0, 2, 4, 5, 7, 9, 11];

    private readonly Dictionary<string, double> settings = new() { ["tempo"] = 60, ["seconds"] = 0, ["loudness"] = -24 };
    private readonly Dictionary<string, string> patterns = [];
    private readonly List<Part> parts = [];
    /// <summary>
    /// Shared with the part begun last, which sees every note added here.
    /// </summary>
    private List<Note> notes = [];
    private int tonic = 62;
    private double time;
    /// <summary>
    /// Where the last bar line stood, in beats.
    /// </summary>
    private double bar;
    /// <summary>
    /// The end of the longest part so far.
    /// </summary>
    private double beats;
    private int number;

    public static Score Read(string file) => new ScoreReader(Path.GetFileNameWithoutExtension(file)).Read(File.ReadAllLines(file));

    public Score Read(IEnumerable<string> lines)
    {
        foreach (var line in lines)
        {
            number++;
            var text = line.Split('#')[0];
            if (string.IsNullOrWhiteSpace(text))
            {
                continue;
            }

            if (char.IsWhiteSpace(text[0]))
            {
                ReadNotes(text);
            }
            else
            {
                ReadHead(text.Split(' ', StringSplitOptions.RemoveEmptyEntries));
            }
        }

        // The length is rounded up to whole bars: 13 beats become 16.
        return new Score(name, settings["tempo"], Math.Ceiling(beats / BeatsPerBar) * BeatsPerBar, settings["seconds"], settings["loudness"], parts);
    }

    /// <summary>"tempo 54", "key 62", or an instrument with its volume, pan and room.</summary>
    private void ReadHead(string[] words)
    {
        if (words is ["key", var key])
        {
            tonic = (int)Number(key);
        }
        else if (words.Length == 2 && settings.ContainsKey(words[0]))
        {
            settings[words[0]] = Number(words[1]);
        }
        else if (words.Length == 4)
        {
            // A new list, not a cleared one, because the part before still holds the old one.
            notes = [];
            time = bar = 0;
            parts.Add(new Part(words[0], Number(words[1]), Number(words[2]), Number(words[3]), notes));
        }
        else
        {
            throw Fault("must be a setting, or an instrument with volume, pan and room");
        }
    }

    private void ReadNotes(string text)
    {
        if (Pattern.Match(text) is { Success: true } pattern)
        {
            // Kept as text and read anew at each use, so it follows the key in force there, and a
            // fault in it is reported with the line that uses it.
            patterns[pattern.Groups["name"].Value] = pattern.Groups["notes"].Value;
            return;
        }

        foreach (var word in text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (patterns.TryGetValue(word, out var known))
            {
                // Patterns may use other patterns, as their words come through here too.
                ReadNotes(known);
            }
            else if (word == "|")
            {
                // 0 lets a bar line open a line after another has closed the one before. Comparing
                // exactly works because lengths are sums of halves, quarters and the like, which a
                // double holds without error.
                if (time - bar is not (0 or BeatsPerBar))
                {
                    throw Fault($"the bar has {time - bar} beats, not {BeatsPerBar}");
                }

                bar = time;
            }
            else if (word == "-" && notes.Count > 0)
            {
                // A chord is held as a whole.
                for (var i = notes.Count - 1; i >= 0 && notes[i].End == time; i--)
                {
                    notes[i] = notes[i] with { Length = notes[i].Length + 1 };
                }

                // After a rest no note ends at this time, so none grows and the rest itself gets
                // longer.
                time++;
            }
            else
            {
                ReadChord(word);
            }
        }

        // Rests count as well: they let a loop breathe before it begins again.
        beats = Math.Max(beats, time);
    }

    private void ReadChord(string word)
    {
        var length = 0.0;
        foreach (var text in word.Split('+'))
        {
            var match = NoteText.Match(text);
            if (!match.Success)
            {
                throw Fault($"{text} is no note and no pattern");
            }

            // The last note of a chord decides how far time moves on, whatever the others last.
            length = Length(match.Groups["length"].Value);
            var step = text.First(char.IsDigit) - '0';
            // Step 0 is a rest: it adds no note, but its length counts.
            if (step > 0)
            {
                // With key 62, "5," is 62 + 7 - 12 = 57.
                var octave = match.Groups["octave"].Value.Sum(mark => mark == ',' ? -12 : 12);
                var marks = match.Groups["marks"].Value;
                notes.Add(new Note(
                    time, length, tonic + steps[step - 1] + octave, marks.Contains('!') ? 1.3 : marks.Contains('?') ? 0.6 : 1,
                    marks.Contains('/') ? -2 : 0, marks.Contains('~')));
            }
        }

        time += length;
    }

    /// <summary>In beats: each _ halves it, a point adds half of it.</summary>
    private static double Length(string marks)
    {
        // "__." gives 0.25 * 1.5 = 0.375 beats.
        var length = Math.Pow(0.5, marks.Count(mark => mark == '_'));
        return marks.Contains('.') ? length * 1.5 : length;
    }

    private double Number(string text) => double.TryParse(text, CultureInfo.InvariantCulture, out var value) ? value : throw Fault($"{text} is no number");

    private FormatException Fault(string what) => new($"{name} line {number}: {what}");

    [GeneratedRegex(@"^\s+(?<name>[a-z]\w*)\s*=(?<notes>.*)$")]
    private static partial Regex Pattern { get; }

    /// <summary>
    /// Marks come before the digit, octave and length after it: "~5'_." sways, lies an octave
    /// higher and lasts 0.75 beats.
    /// </summary>
    [GeneratedRegex(@"^(?<marks>[/~!?]*)[0-7](?<octave>'*|,*)(?<length>_*\.?)$")]
    private static partial Regex NoteText { get; }
}
