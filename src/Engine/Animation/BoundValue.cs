/*
 * Ties one track target to the node below a root that it names, and passes its value in and out as
 * a Vector4. The constructor looks up node, component and field once and takes the rest value.
 * After that, Of brings a track's value into the same form, Mix blends two such values and Write
 * puts one on the node. Where the target is not found, node is null: Read then gives Rest and
 * Write does nothing.
 */
namespace Engine;

/// <summary>A value that clips write, found on its node.</summary>
internal struct BoundValue
{
    private readonly TrackKind kind;
    private readonly Node? node;
    private readonly Component? component;
    private readonly ValueAccess? access;

    public BoundValue(Node root, TrackTarget target)
    {
        kind = target.Kind;
        node = TrackTarget.Find(root, target.Node);
        if (node == null) return;
        RestPose rest = node.Rest;
        switch (kind)
        {
            case TrackKind.Position: Rest = new Vector4(rest.Position, 0); break;
            case TrackKind.Rotation: Rest = Pack(rest.Rotation); break;
            case TrackKind.Scale: Rest = new Vector4(rest.Scale, 0); break;
            case TrackKind.Active: Rest = new Vector4(rest.Active ? 1 : 0); break;
            default:
                component = node.Get(target.Component);
                access = component == null ? null : ValueAccess.Of(component.GetType(), target.Field);
                // Clearing the node marks the whole binding as missing, so a lacking component or
                // field is treated like a lacking node, and Rest stays zero.
                if (access is null) node = null;
                else Rest = access.Get(component!);
                break;
        }
    }

    /// <summary>The value before any animation.</summary>
    public Vector4 Rest { get; private set; }

    public readonly bool IsStepped => kind == TrackKind.Active || access is { IsStepped: true };

    /// <summary>Bound anew: a component's field keeps the rest that was read before it was animated.</summary>
    public void KeepRestOf(in BoundValue before)
    {
        // Only fields need this: the other kinds take their rest from node.Rest, while a field's
        // rest is read from its live value, which a clip may have changed by the time of a new
        // binding.
        if (kind == TrackKind.Field && ReferenceEquals(component, before.component)) Rest = before.Rest;
    }

    public readonly Vector4 Read()
    {
        if (node == null) return Rest;
        return kind switch
        {
            TrackKind.Position => new Vector4(node.LocalPosition, 0),
            TrackKind.Rotation => Pack(node.LocalRotation),
            TrackKind.Scale => new Vector4(node.LocalScale, 0),
            TrackKind.Active => new Vector4(node.Active ? 1 : 0),
            _ => component == null ? Rest : access!.Get(component),
        };
    }

    /// <summary>Writes only what differs, so that resting branches of the tree stay settled.</summary>
    public readonly void Write(Vector4 value)
    {
        if (node == null || Read() == value) return;
        switch (kind)
        {
            case TrackKind.Position: node.LocalPosition = value.AsVector3(); break;
            case TrackKind.Rotation: node.LocalRotation = Unpack(value); break;
            case TrackKind.Scale: node.LocalScale = value.AsVector3(); break;
            case TrackKind.Active: node.Active = value.X != 0; break;
            default: if (component != null) access!.Set(component, value); break;
        }
    }

    /// <summary>What a track says at a time, in the form that is read and written here.</summary>
    public readonly Vector4 Of(ClipTrack track, float time)
    {
        Vector4 value = track.At(time, IsStepped);
        // The track is interpolated in Euler degrees and only then made a quaternion. Halfway
        // along a straight line from 0 to 720 it says 360, a full turn, which two quaternions at
        // the ends could not express.
        return kind == TrackKind.Rotation ? Pack(MathX.FromEuler(value.AsVector3())) : value;
    }

    public readonly Vector4 Mix(Vector4 from, Vector4 to, float part)
    {
        // A stepped value has nothing in between, so it jumps to the new value at the very start
        // of a blend, even with part at 0.
        if (IsStepped || part >= 1) return to;
        // Quaternion.Lerp normalizes its result; a plain Vector4.Lerp of the four numbers would
        // give something that is no longer a pure rotation.
        return kind == TrackKind.Rotation ? Pack(Quaternion.Lerp(Unpack(from), Unpack(to), part)) : Vector4.Lerp(from, to, part);
    }

    private static Vector4 Pack(Quaternion q) => new(q.X, q.Y, q.Z, q.W);
    private static Quaternion Unpack(Vector4 v) => new(v.X, v.Y, v.Z, v.W);
}
