namespace Varnel.Base;

/// <summary>
/// What all layouts share: how a camera frames them, and how their editor places things. Nothing in the game uses it yet.
/// </summary>
public class LevelLayoutConfigsAssetBase : DataAsset
{
    public CameraFocusSetting focusCameraSetting;
    public EditingSettings editingSettings;
    [IndexedBy(typeof(CameraFocusSetting))] public CameraValues[] cameraValues = [];
    public LevelLayoutAssetBase? FixedLevelLayoutAssetBase;

    private static readonly CameraValues cameraValuesDefault = new(new Vector3(90, 0, 0), Vector3.Zero, 10.3f);

    public CameraValues GetFocusCameraValues()
    {
        if (cameraValues.Length > 0) return cameraValues[(int)focusCameraSetting];
        Log.Info("Camera focused with default values!");
        return cameraValuesDefault;
    }
}

public enum CameraFocusSetting
{
    Above90Rotation = 0,
}

public struct EditingSettings
{
    public bool CenterObjectsTo1x1UnitGrid;
    public bool SimpleEditingObjectPlacement;
}

public struct CameraValues(Vector3 rotation, Vector3 pivot, float sizeForOrtho)
{
    /// <summary>In degrees.</summary>
    public Vector3 Rotation = rotation;
    public float SizeForOrtho = sizeForOrtho;
    public Vector3 Pivot = pivot;
}
