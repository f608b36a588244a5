using Avalonia;
using Avalonia.Headless.XUnit;
using Cangming.Engine.Platform;
using Cangming.Game.Display;
using Vector2 = System.Numerics.Vector2;
using Vector3 = System.Numerics.Vector3;

namespace Cangming.Game.Tests.Display;

public class CameraTests
{
    private readonly MapCamera view = new();

    [AvaloniaFact]
    public void The_first_step_back_after_a_zoom_counts_as_a_slip()
    {
        var camera = new SVR2DCamera(view);
        camera.InitDistanceSetting(10, 5, 10.5f);
        double[] sizes = [.. new[] { 0.05f, 0.05f, -0.05f, -0.05f, 0.05f }.Select(step =>
        {
            camera.AdjustCameraDistance(step);
            return view.OrthographicSize;
        })];
        Assert.Equal([10.5, 10.5, 10.5, 9.975, 9.975], sizes, (a, b) => Math.Abs(a - b) < 1e-4);
    }

    [AvaloniaTheory]
    [InlineData(50, 40, 50, 40)]
    [InlineData(0, 200, 16, 91)]
    [InlineData(99, -5, 84, 9)]
    public void It_follows_but_never_looks_beyond_the_map(double x, double y, double seenX, double seenY)
    {
        var target = new Node { Position = new Point(x, y) };
        var camera = new SVR2DCamera(view) { area = new Rect(0, 0, 100, 100) };
        camera.SetCameraSize(9);
        camera.InitTarget(target);
        Assert.Equal(new Point(seenX, seenY), view.Position);

        // A map narrower than the view stands in its middle.
        camera.area = new Rect(0, 0, 20, 100);
        camera.UpdateByTarget();
        Assert.Equal(new Point(10, seenY), view.Position);
        camera.MovePositionImmediately(1, 2);
        AssertNear(new Vector3(11, 100, (float)seenY + 2), camera.mTrans.Position);
    }

    [AvaloniaTheory]
    [InlineData(30, 0, false, 0, 0, 5, -8.66f)]
    [InlineData(30, 90, false, 0, -8.66f, 5, 0)]
    [InlineData(30, 0, true, 0, 0, 10, -17.32f)]
    [InlineData(30, 0, false, 2, 0, 7, -8.66f)]
    [InlineData(30, 0, false, -2, 0, 5, -8.66f)]
    public void A_tilted_camera_stands_behind_its_target_and_faces_it(float pitch, float yaw, bool isOrthographic, float lift, float x, float y, float z)
    {
        var place = new Vector3(103, 0, 4);
        var target = new Node().Add(new Node { Position = new Point(100, 0) }).Add(new Node { Position = new Point(3, 4) });
        foreach (var camera in new SVRTiltedCamera[] { new SVR25DCamera(view), new SVR3DCamera(view) }.Take(isOrthographic ? 1 : 2))
        {
            (camera.mTrans.IsOrthographic, camera.lookTargetOffset) = (isOrthographic, new Vector3(0, lift, 0));
            camera.InitDistanceSetting(10, 5, 20);
            camera.InitRotationSetting(pitch, yaw);
            camera.InitTarget(target);

            AssertNear(place + new Vector3(x, y, z), camera.mTrans.Position);
            AssertNear(Vector3.Normalize(new Vector3(-x, -y, -z)), Vector3.Transform(Vector3.UnitZ, camera.mTrans.Rotation));
        }
    }

    [AvaloniaFact]
    public void Without_a_target_a_camera_tells_what_it_looks_at()
    {
        var tilted = new SVR25DCamera(view) { mTrans = { Position = new Vector3(1, 10, 2), Pitch = 45, Yaw = 90 } };
        AssertNear(new Vector3(11, 0, 2), tilted.GetTargetPosition());
        tilted.mTrans.Pitch = 0;
        AssertNear(Vector3.Zero, tilted.GetTargetPosition());

        var circling = new SVR3DCamera(view) { mTrans = { Position = new Vector3(0, 7.5f, 0) } };
        circling.InitRotationSetting(30, 0);
        AssertNear(new Vector3(0, 0, 12.99f), circling.GetTargetPosition());
    }

    [AvaloniaFact]
    public void Only_a_free_camera_turns_and_the_keys_turn_with_it()
    {
        var camera = new SVR3DCamera(view);
        camera.InitRotationSetting(30, 0);
        var turn = new CameraInput { Mouse = new Vector2(9, -5), IsRightButtonHeld = true };
        camera.UpdateCameraRotation(turn);
        camera.SetFreeCamera(true);
        camera.UpdateCameraRotation(turn with { IsRightButtonHeld = false });
        Assert.Equal((30, 0), (camera.curRotationX, camera.curRotationY));
        camera.UpdateCameraRotation(turn);
        Assert.Equal((50, 90), (camera.curRotationX, camera.curRotationY));

        camera.InitTarget(new Node());
        AssertNear(Vector3.Zero, camera.GetControlMoveDirection(new()));
        AssertNear(Vector3.UnitX, camera.GetControlMoveDirection(new() { IsMiddleButtonHeld = true }));
        AssertNear(-Vector3.UnitZ, camera.GetControlMoveDirection(new() { Keys = Vector2.UnitX, IsMiddleButtonHeld = true }));
    }

    [AvaloniaFact]
    public void Fingers_that_part_bring_it_nearer()
    {
        var camera = new SVR25DCamera(view) { mTrans = { IsOrthographic = true } };
        camera.InitDistanceSetting(10, 8.5f, 20);
        double[] sizes = [.. new[] { (100, true), (200, false), (200, true), (200, true), (50, true) }.Select(step =>
        {
            camera.UpdateCameraDistance(new() { Touches = [(Vector2.Zero, false), (new Vector2(step.Item1, 0), step.Item2)] });
            return view.OrthographicSize;
        })];
        Assert.Equal([9, 9, 8.5, 8.5, 9.35], sizes, (a, b) => Math.Abs(a - b) < 1e-4);
    }

    private static void AssertNear(Vector3 expected, Vector3 actual) => Assert.True(Vector3.Distance(expected, actual) < 0.01, $"{actual} is not {expected}");
}
