/*
 * Lists blends for CameraRig, which takes the earlier of equally fitting entries.
 */
namespace Engine;

public sealed class BlendTable : DataAsset
{
    public BlendEntry[] Entries = [];
}
