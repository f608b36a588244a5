using System.Numerics;
using Cangming.Game.Display;
using static Cangming.Game.Display.CDirectionHelper;

namespace Cangming.Game.Tests.Display;

public class DirectionTests
{
    [Theory]
    [InlineData(1, 0.41421357f, CDirection.Right)]
    [InlineData(1, 2.4142137f, CDirection.UpRight)]
    [InlineData(-1, -2.5f, CDirection.Down)]
    [InlineData(0, 0, CDirection.None)]
    public void A_vector_has_the_nearest_direction(float x, float z, CDirection direction) => Assert.Equal(direction, ConvertValue(x, z));

    [Fact]
    public void Vectors_turns_and_opposites_agree()
    {
        foreach (var direction in Enum.GetValues<CDirection>())
        {
            var vector = ConvertToV3Value(direction);
            var turned = Vector3.Transform(Vector3.UnitZ, ConvertToRotation3D(direction));

            Assert.Equal(direction, ConvertValue(vector.X, vector.Z));
            Assert.Equal(GetOppositeDirection(direction), ConvertValue(-vector.X, -vector.Z));
            Assert.Equal(0, Vector3.Distance(direction == CDirection.None ? Vector3.UnitZ : vector, turned), 4);
        }
    }
}
