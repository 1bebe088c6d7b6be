namespace Game;

/// <summary>This part lets the server's configurations change the game, but never during a run.</summary>
public sealed partial class PacketHandler
{
    public override void ApplyAllClientConfigs()
    {
        foreach (ClientConfigRow config in DatabaseBase._instance!.listClientconfig) applyClientConfig(config);
        ResLoad.instance!.ApplyAbTests();
    }

    protected override void _applyClientConfig(ClientConfigRow config)
    {
        switch (config.name)
        {
            case nameof(ClientConfigType.GeneralConfigs):
                ResLoad.instance!.OverrideAsset(config.name, config.version, Convert.FromBase64String(config.data));
                break;
            case nameof(ClientConfigType.Translations):
                events.applyTranslations(config);
                break;
            case nameof(ClientConfigType.IntValues):
                events.applyIntValues(config);
                break;
        }
    }

    private void ApplyNewConfigs()
    {
        // What the loader has not got yet cannot be replaced.
        if (!ResLoad.instance!.FirstLoadDone) return;
        if (State >= GameState.LoadingScreen && Settings.Features.Live()?.officeServerTest != true) return;
        clientConfigsApplied = true;
        ApplyAllClientConfigs();
    }
}
