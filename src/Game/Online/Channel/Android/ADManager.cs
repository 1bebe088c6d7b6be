/*
 * Listens to ClientEventRegistry from start to destruction and switches one of four nodes on or
 * off for each advert event it hears.
 */
namespace Game;

/// <summary>Shows a sign in place of each advert that is only pretended.</summary>
public sealed class ADManager : Component, IClientEventListener
{
    /// <summary>
    /// OnStart and OnDestroy both walk this list, so joining and leaving stay in step. A new case
    /// in the switch needs its event here too, or it is not heard.
    /// </summary>
    private static readonly ClientEvent[] Adverts =
        [ClientEvent.ShowBanner, ClientEvent.HideBanner, ClientEvent.ShowInter, ClientEvent.ShowVideo, ClientEvent.ShowBigNative];

    /// <summary>
    /// The four nodes have to be assigned from outside before the first event arrives, as nothing
    /// here creates them.
    /// </summary>
    public Node banner = null!;
    public Node inter = null!;
    public Node video = null!;
    public Node bigNative = null!;

    protected override void OnStart()
    {
        foreach (ClientEvent advert in Adverts) ClientEventRegistry.Instance.AddListener(advert, this);
    }

    protected override void OnDestroy()
    {
        foreach (ClientEvent advert in Adverts) ClientEventRegistry.Instance.RemoveListener(advert, this);
    }

    public void OnClientEventHandler(ClientEvent clientEvent, object[] arguments)
    {
        switch (clientEvent)
        {
            case ClientEvent.ShowBanner: banner.Active = true; break;
            case ClientEvent.HideBanner: banner.Active = false; break;
            case ClientEvent.ShowInter: inter.Active = true; break;
            case ClientEvent.ShowVideo: video.Active = true; break;
            case ClientEvent.ShowBigNative: bigNative.Active = true; break;
        }
    }
}
