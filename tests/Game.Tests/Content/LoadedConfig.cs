/*
 * Sets up a host with a loader, the player's data and a main object, for tests that need assets to
 * find each other without loading them from bundles.
 */
namespace Game.Tests;

/// <summary>The objects through which the assets reach each other and the player's data.</summary>
internal sealed class LoadedConfig : IDisposable
{
    private readonly TestHost host;

    public LoadedConfig(ContentSource? content = null)
    {
        host = new TestHost(content);
        Loader = new Node("Loader").Add<ResLoad>();
        Loader.GeneralConfigs = new GeneralConfigsAsset();
        Saved = new Node("Data").Add<DataHandler>().userData;
        // The fixed seed makes random choices the same in each run.
        new Node("Main").Add<Main>().RandomGenerator = new MTRandom(1);
    }

    public ResLoad Loader { get; }
    /// <summary>
    /// Read through the loader each time, so a test that replaces the loader's configs sees the new
    /// ones here.
    /// </summary>
    public GeneralConfigsAsset Configs => Loader.GeneralConfigs;
    public UserData Saved { get; }

    /// <inheritdoc cref="TestHost.TakeErrors"/>
    public IReadOnlyList<Exception> TakeErrors() => host.TakeErrors();

    public void Dispose() => host.Dispose();
}
