namespace Cangming.Composer.Scores;

/// <summary>What one instrument plays.</summary>
/// <param name="Volume">In decibels, against the other parts.</param>
/// <param name="Pan">From -1, left, to 1, right.</param>
/// <param name="Room">How far away it is: decibels of the room's sound against its own.</param>
sealed record Part(string Instrument, double Volume, double Pan, double Room, IReadOnlyList<Note> Notes);
