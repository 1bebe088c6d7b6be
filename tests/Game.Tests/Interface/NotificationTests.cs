/*
 * Tests how NotificationSystem delivers news to listeners and how a listener shows them as a
 * badge, which is a child node with a text. An event reaches a listener when both its id and its
 * argument match; what nobody takes is kept for one that comes later. Listen and Badge do the
 * setup and the reading. Badges are removed at the end of a frame, so tests run one before they
 * look again.
 */
namespace Game.Tests;

public sealed class NotificationTests : IDisposable
{
    private const ID News = ID.Event_OpenPanel;

    /// <summary>
    /// Field initializers run from top to bottom, so the host is up before the first node is made.
    /// </summary>
    private readonly TestHost host = new(new HostOptions { Content = TestHost.Content, Types = [typeof(GameInfo).Assembly] });
    private readonly NotificationSystem system = new Node("Notifications").Add<NotificationSystem>();
    private readonly Node canvas = new("Canvas");

    public NotificationTests() => canvas.Add<Canvas>();

    public void Dispose() => host.Dispose();

    [Fact]
    public void News_for_one_go_to_the_first_listener_and_news_for_all_to_those_who_are_there()
    {
        NotificationListener[] listeners = [Listen(), Listen()];
        system.registerNotificationEvent(News, false, "7", "1", false);
        // Not meant for all, so the first listener takes it and the second gets nothing.
        Assert.Equal(["1", null], listeners.Select(Badge));
        system.registerNotificationEvent(News, true, "7", "2", false);
        host.Frame();
        Assert.Equal(["2", "2"], listeners.Select(Badge));
        NotificationListener late = Listen();
        // News for all that were already delivered do not wait for latecomers.
        Assert.Null(Badge(late));
        late.Node.RemoveNow();

        // With the last argument false only one badge goes, here that of the second listener; with
        // true, as below, they all go.
        system.destroyNotificationObjectWithEvent(News, "7", false, false);
        host.Frame();
        Assert.Equal(["2", null], listeners.Select(Badge));
        system.destroyNotificationObjectWithEvent(News, "7", false, true);
        host.Frame();
        Assert.Equal([null, null], listeners.Select(Badge));
    }

    [Theory]
    [InlineData("the newest, and the older one at the listener's start", "1", null, false, "1", "2")]
    [InlineData("only the one that replaced the other", "2", null, true, "1", "2")]
    [InlineData("nothing that is about something else", null, "8", false, "1", "2")]
    [InlineData("nothing that was taken back", null, null, false)]
    public void What_nobody_took_waits_for_a_listener(string what, string? shown, string? arg, bool replaces, params string[] news)
    {
        // Without replacement both texts wait and the badge ends on "1", the older; with it only
        // "2" is left. News for "8" never match the listener, which wants "7".
        foreach (string text in news) system.registerNotificationEvent(News, false, arg ?? "7", text, replaces);
        if (news.Length == 0)
        {
            system.registerNotificationEvent(News, true, "7", "1", false);
            // News for all also wait while nobody listens, and taking them back must clear them
            // before the listener starts.
            system.destroyNotificationObjectWithEvent(News, "7", true, true);
        }
        Assert.True(shown == Badge(Listen()), what);
    }

    [Theory]
    [InlineData(NotificationType.AVAILABLE_COUNT, "!", "!")]
    [InlineData(NotificationType.AVAILABLE_COUNT, " 7", " 7")]
    [InlineData(NotificationType.AVAILABLE_COUNT, "0", null)]
    [InlineData(NotificationType.AVAILABLE_COUNT, "x", null)]
    [InlineData(NotificationType.AVAILABLE_COUNT, null, null)]
    [InlineData(NotificationType.EXCLAMATION_MARK, "5", "")]
    [InlineData(NotificationType.POINT_ONLY, "5", null)]
    public void A_badge_shows_what_its_kind_can(NotificationType kind, string? text, string? shown)
    {
        NotificationListener listener = Listen(kind);
        system.registerNotificationEvent(News, false, "7", text, false);
        // Null means no badge, while an empty text means a badge without a number. A count shows
        // "!" or a number other than 0 just as it was written, " 7" with its space; other texts
        // give no badge.
        Assert.Equal(shown, Badge(listener));
        listener.parentObjectClicked();
        host.Frame();
        // A click leaves the badge alone until destroyNotificationOnClick is set.
        Assert.Equal(shown, Badge(listener));
        listener.destroyNotificationOnClick = true;
        listener.parentObjectClicked();
        host.Frame();
        Assert.Null(Badge(listener));
    }

    [Fact]
    public void Items_fly_to_their_place_and_go()
    {
        Node goal = new("Goal", canvas) { LocalPosition = new Vector3(300, 0, 0) };
        UiRect place = goal.Add<UiRect>();
        NotificationItem[] items =
            [Fly(NotificationShowType.MOVEITEM), Fly(NotificationShowType.ENLARGEMOVEITEM), Fly(NotificationShowType.NONE)];
        host.Until(() => items[0] == null);
        host.Run(3);
        // The enlarging item takes longer: it is still there 3 seconds after the plain one has
        // gone, but not after 6. The item of kind NONE stays.
        Assert.Equal((false, false), (items[1] == null, items[2] == null));
        host.Run(3);
        Assert.Equal((true, false), (items[1] == null, items[2] == null));

        NotificationItem Fly(NotificationShowType type)
        {
            Node node = new("Item", canvas);
            node.Add<UiRect>();
            NotificationItem item = node.Add<NotificationItem>();
            item.show(type, place);
            return item;
        }
    }

    private NotificationListener Listen(NotificationType kind = NotificationType.AVAILABLE_COUNT)
    {
        // Inactive while it is set up, because the listener asks for waiting news when it starts
        // and must know its event, kind and argument by then.
        Node node = new("Listener", canvas) { Active = false };
        node.Add<UiRect>();
        NotificationListener listener = node.Add<NotificationListener>();
        (listener.notificationEventToListen, listener.notificationType, listener.arg) = (News, kind, "7");
        node.Active = true;
        host.Frame();
        return listener;
    }

    private static string? Badge(NotificationListener listener) =>
        listener.Node.ChildCount == 0 ? null : listener.Node.Child(0).GetBelow<UiText>()!.Text;
}
