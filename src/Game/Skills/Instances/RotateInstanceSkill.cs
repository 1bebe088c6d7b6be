/*
 * Turns either a node or the forward direction kept in skill data about an axis, at once or spread
 * over a duration. RequiredSkillData derives from rotateType which of the two it is, and Execute
 * looks up that target. The elapsed time lives in the WaitSkillData from CreateSkillData, not in
 * the skill itself, so activations don't share a clock.
 */
namespace Varnel.Skills;

/// <summary>Turns what an earlier skill has made, or the direction that it offers to later ones.</summary>
[AssetMenu("RUdeza/Skills/RotateInstance")]
[SkillInfo(SkillCategory.Instance, "Rotate", SkillType.AlwaysActive)]
[SkillInfo(SkillCategory.SkillData, "Rotate", SkillType.AlwaysActive)]
public sealed class RotateInstanceSkill : BaseSkill
{
    public RotateType rotateType;
    /// <summary>Degrees.</summary>
    public float angle = 45;
    /// <summary>Seconds; without any it turns at once.</summary>
    public float duration = 0.5f;
    public Vector3 axis = Vector3.UnitY;
    /// <summary>Has no effect: the turn follows the game's clock.</summary>
    public bool unscaledTime;

    /// <summary>
    /// The order of the arms matters: Linear lies inside the range of the second arm, and only the
    /// first one keeps it from asking for an instance.
    /// </summary>
    public override SkillDataFlags RequiredSkillData => rotateType switch
    {
        RotateType.SetRotation or RotateType.Linear or RotateType.SineWave => SkillDataFlags.ActivationPosition,
        >= RotateType.SetLocalRotationInstance and <= RotateType.SineWaveInstanceLocal => SkillDataFlags.Instance,
        _ => SkillDataFlags.None,
    };

    /// <summary>
    /// Without a duration there is no clock, so Execute keeps a share of 1 and is done after one
    /// call.
    /// </summary>
    public override SkillData? CreateSkillData(SkillGroupActivation group, byte skillIndex) =>
        duration > 0 ? new WaitSkillData(group, skillIndex) : null;

    public override SkillResult Execute(SkillGroupActivation group, byte skillIndex)
    {
        SkillDataFlags needed = RequiredSkillData;
        if (needed == SkillDataFlags.None || group.FindSkillData(needed, skillIndex) is not { } found) return SkillResult.Done;
        Node? instance = needed == SkillDataFlags.Instance ? group.FindInstance(found, skillIndex) : null;
        IActivationPositionData? place = needed == SkillDataFlags.ActivationPosition ? found as IActivationPositionData : null;
        if (instance == null && place is null) return SkillResult.Done;

        float share = 1;
        WaitSkillData? time = group.DataOf<WaitSkillData>(skillIndex);
        if (time != null)
        {
            // The share is this frame's part of the turn. With angle 45, duration 0.5 and frames
            // of 0.1 it is 0.2, or 9 degrees. Capping both ends at 1 keeps a late last frame from
            // turning too far.
            float before = MathF.Min(1, time.elapsed / duration);
            time.elapsed += Time.Delta;
            share = MathF.Min(1, time.elapsed / duration) - before;
            // A wave that takes its time ends where it began.
            if (rotateType is RotateType.SineWave or RotateType.SineWaveInstanceLocal) share = 0;
        }
        // Set types replace the rotation with the full angle, so repeating them until the duration
        // ends adds nothing; the others build on the current rotation.
        bool sets = rotateType <= RotateType.SetWorldRotationInstance;
        Quaternion turn = Turn(sets ? angle : share * angle);
        if (instance != null) instance.LocalRotation = sets ? turn : Quaternion.Normalize(instance.LocalRotation * turn);
        else place!.SetActivationForward(Vector3.Transform(sets ? Vector3.UnitZ : place.GetActivationForward(), turn));
        return time?.elapsed < duration ? SkillResult.YieldFrame : SkillResult.Done;
    }

    /// <summary>
    /// Normalizing a zero axis would give NaN, so it means no turn.
    /// </summary>
    private Quaternion Turn(float degrees) => axis == Vector3.Zero ? Quaternion.Identity
        : Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), float.DegreesToRadians(degrees));
}

public enum RotateType
{
    SetRotation,
    SetLocalRotationInstance,
    /// <summary>Does the same as <see cref="SetLocalRotationInstance"/>.</summary>
    SetWorldRotationInstance,
    LinearInstanceLocal,
    Linear,
    SineWaveInstanceLocal,
    SineWave,
}
