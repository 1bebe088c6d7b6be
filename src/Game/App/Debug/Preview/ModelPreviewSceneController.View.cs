/*
 * Moves the preview's camera and bends its world through global shader values. OptionsChanged
 * copies the controls into fields, which UpdateCurveShaderValues combines with the game time and
 * the camera's place to write the bend. Zoom moves along the view and MoveCamera over the ground,
 * each within its own limits.
 */
namespace Game;

// The camera, and the bend of the world with its options.
public sealed partial class ModelPreviewSceneController
{
    private const float curveStrengthScale = 40, BendViewPoint = -15;

    public UiRect Options = null!;
    public UiRect OptionsButton = null!;
    public Slider UiCurvatureStrength = null!;
    public Slider UiCurvatureVertical = null!;
    public Slider UiCurvatureViewPoint = null!;
    public Slider UiCurvatureSpeed = null!;
    public Slider UiCurvatureLength = null!;
    public Slider UiAutoRotation = null!;
    public Toggle UiTerrainToggle = null!;

    public float ZoomSensitivity = 0.5f;
    public float CurveStartMin = -15;
    public float CurveStartMax = 5;
    public float CurveStartSpeedH = 1;
    public float CurveStartSpeedV = 1.75f;
    public float CurveHorizontalStrengthMult = 0.01f;
    public float MaxHorizontalStrength = 0.015f;
    public float CurveLength = 40;

    private float curvatureStrength, verticalCurveStrength = 0.01f, viewPointOffset = -15;
    private float curveAnimationSpeed = 0.4f, autoRotationSpeed = 180;

    public void ButtonClicked_Options() => Options.Node.Active = !Options.Node.Active;

    /// <summary>
    /// Reads every control at once, so a change of any one also replaces the starting values of the
    /// others.
    /// </summary>
    public void OptionsChanged()
    {
        curvatureStrength = UiCurvatureStrength.Value;
        viewPointOffset = UiCurvatureViewPoint.Value;
        verticalCurveStrength = UiCurvatureVertical.Value;
        curveAnimationSpeed = UiCurvatureSpeed.Value;
        CurveLength = UiCurvatureLength.Value;
        autoRotationSpeed = UiAutoRotation.Value;
        if (previewHolder != null) previewHolder.LocalPosition = previewHolder.LocalPosition with { Z = viewPointOffset };
        Terrain.Active = Terrain2.Active = UiTerrainToggle.On;
        Terrain.Position = Terrain.Position with { Z = viewPointOffset };
        // The second terrain keeps its starting distance, so both shift together.
        Terrain2.Position = Terrain2.Position with { Z = viewPointOffset + terrain2StartPosition.Z };
    }

    public void Zoom(float amount)
    {
        Vector3 place = Node.Position + Node.Forward * amount * ZoomSensitivity;
        // A step that would end outside the range is dropped whole. Clamping Z alone would let the
        // camera slide along the limit, since the other axes would still move.
        if (place.Z is >= -70 and <= 5) Node.Position = place;
    }

    /// <summary>Moves the camera by a drag over the ground, which the scene follows.</summary>
    public void MoveCamera(float x, float y, float z)
    {
        // At most 100 units a second on each axis: a frame of 0.02 s allows 2.
        float most = 100 * Time.Delta;
        // Subtracted, because the camera has to go against the drag for the ground to follow it.
        // The height stays as it is.
        Vector3 place = Node.Position - new Vector3(Math.Clamp(x, -most, most), 0, Math.Clamp(z, -most, most));
        place.Z = Math.Clamp(place.Z, -100, 10);
        // Does not match a null or empty list, and sideways movement then has no limit.
        if (pendingTemplates is [var first, ..] && pendingTemplates[^1] is var last)
        {
            // With a first template at 0 and BoundsLeft −2, the limit is −7: its edge and one Gap
            // more.
            float left = first.InstantiatePos.X - MathF.Abs(first.BoundsLeft) - Gap;
            float right = last.InstantiatePos.X + MathF.Abs(last.BoundsRight) + Gap;
            // Lists with places of their own may run towards falling X, and Math.Clamp throws when
            // its lower limit is above the upper.
            place.X = Math.Clamp(place.X, MathF.Min(left, right), MathF.Max(left, right));
        }
        Node.Position = place;
    }

    private void UpdateCurveShaderValues()
    {
        // A full wave lasts 2 / (speed × curveAnimationSpeed) seconds: with the starting values 5
        // s across and about 2.9 s upright, so the two drift against each other.
        float across = Wave(CurveStartSpeedH), upright = Wave(CurveStartSpeedV), range = CurveStartMax - CurveStartMin;
        // A wave of 1 gives CurveStartMax, 0 gives CurveStartMin, and −1 lies as far below that:
        // 5, −15 and −35 with the starting values.
        float start = CurveStartMin + across * range, uprightStart = CurveStartMin + upright * range;
        float strength = curvatureStrength * curveStrengthScale;
        // With curvatureStrength 0.5, strength is 20 and a full wave gives 0.2, which is cut to
        // 0.015.
        float sideways = Math.Clamp(strength * across * CurveHorizontalStrengthMult, -MaxHorizontalStrength, MaxHorizontalStrength);
        Shader.SetGlobal(ViewPoint.ShaderId, new Vector4(Node.Position.X, Node.Position.Y, BendViewPoint, 1));
        Shader.SetGlobal(CurveController.ConstantH, sideways);
        Shader.SetGlobal(CurveController.ConstantV, -verticalCurveStrength);
        CurveController.Curve1.Write(start, CurveLength, 0);
        CurveController.Curve2.Write(start, CurveLength, 0);
        // Only this curve carries the strength; the other three are written with 0, and the
        // sideways bend comes from ConstantH.
        CurveController.VCurve1.Write(uprightStart, CurveLength, strength);
        CurveController.VCurve2.Write(uprightStart, CurveLength, 0);
    }

    /// <summary>Runs evenly from 1 to −1 and back.</summary>
    private float Wave(float speed) => 2 * MathF.Abs(1 - (float)(Time.Now * speed * curveAnimationSpeed % 2)) - 1;
}
