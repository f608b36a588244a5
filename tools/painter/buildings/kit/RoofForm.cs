namespace Cangming.Painter.Buildings;

public enum RoofForm
{
    /// <summary>Four slopes and a ridge.</summary>
    Hip,

    /// <summary>Two slopes and a wall up to the ridge.</summary>
    Gable,

    /// <summary>Slopes that meet in a point with a gold knob.</summary>
    Point,
}
