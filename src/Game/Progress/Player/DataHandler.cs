namespace Game;

/// <summary>
/// What the player owns and has reached. Whoever wants to change it asks here; a Try… answers whether it could be done.
/// </summary>
public sealed partial class DataHandler : DataHandlerBase
{
    public static DataHandler? instance { get; private set; }

    public UserData userData { get; } = new();

    private static ResLoad Loader => ResLoad.instance!;
    private static GeneralConfigsAsset Configs => Loader.generalConfigsAsset;

    protected override UserValueStore CreateUserValueStore() => userData;

    protected override void OnCreate()
    {
        base.OnCreate();
        instance = this;
    }
}
