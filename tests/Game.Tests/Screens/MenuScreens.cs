namespace Game.Tests;

/// <summary>The game in its menu with its own screens.</summary>
internal static class MenuScreens
{
    public static GUIPanels Manager => GUIPanels.instance!;
    public static UIController Bar => UIController.instance!;
    public static DataHandler Player => DataHandler.instance!;

    /// <summary>The home screen stands, and clicks count.</summary>
    public static TestHost Start(TextWriter? log = null)
    {
        TestHost host = Program.Start(log: log);
        host.Until(() => GUIPanels.instance != null && Manager.isPanelActive(PanelId.UiCanvas_Home));
        host.Run(1);
        return host;
    }

    /// <summary>Waits until the panel is there and can be touched.</summary>
    public static T Await<T>(this TestHost host, float limit = 30) where T : GUIPanelBase
    {
        host.Until(() => GUIPanels.instance != null && Manager.GetInstance<T>() != null, limit);
        host.Run(1);
        return Manager.GetInstance<T>()!;
    }

    /// <summary>Opens a panel of its own and waits until it can be touched.</summary>
    public static T Open<T>(this TestHost host, object?[]? args = null) where T : GUIPanelBase
    {
        Manager.ShowGuiPanelAsync(Enum.Parse<PanelId>(typeof(T).Name), args);
        return host.Await<T>();
    }

    /// <summary>What stands on the rewards of a row.</summary>
    public static string[] Tiles(UiRect row)
    {
        List<RewardTemplate> tiles = [];
        row.Node.GetAllBelow(tiles);
        return [.. tiles.Select(tile => tile.RewardAmountText.Text)];
    }

    /// <summary>What lies there in the panel.</summary>
    public static Node In(GUIPanelBase panel, string path) => path.Split('/').Aggregate(panel.Node, static (node, name) => node.Child(name)!);

    /// <summary>What a pointing hand covers of a panel, but for the thing that it points at. The finger is too thin to count.</summary>
    public static string[] CoveredBy(Node hand, GUIPanelBase panel, Node thing)
    {
        const float Palm = 0.6f;
        (Vector2 low, Vector2 high) = Corners(hand.Child("Picture")!, Palm);
        return [.. Visible(panel.Node).Except(Visible(thing)).Except(Visible(hand)).Where(part =>
        {
            (Vector2 from, Vector2 to) = Corners(part.Node);
            return from.X < high.X && to.X > low.X && from.Y < high.Y && to.Y > low.Y;
        }).Select(static part => part.Node.Path)];

        static IEnumerable<Graphic> Visible(Node node)
        {
            List<Graphic> all = [];
            node.GetAllBelow(all);
            return all.Where(static part => part.Node.ActiveInTree && part is UiText or Image { Color.A: > 0 });
        }

        static (Vector2 Low, Vector2 High) Corners(Node node, float height = 1)
        {
            Rect rect = node.Get<UiRect>()!.Rect;
            Vector3 one = node.PointToWorld(new Vector3(rect.X, rect.Y, 0));
            Vector3 other = node.PointToWorld(new Vector3(rect.X + rect.Width, rect.Y + rect.Height * height, 0));
            (Vector3 low, Vector3 high) = (Vector3.Min(one, other), Vector3.Max(one, other));
            return (new Vector2(low.X, low.Y), new Vector2(high.X, high.Y));
        }
    }

    /// <summary>Opens a popup and waits until its inside is there.</summary>
    public static PopupAddon Show(this TestHost host, PopupType kind, string bottomText = "")
    {
        Manager.ShowGUIPopupAsync(kind, "Header", "Upper", bottomText, null, false);
        host.Until(() => Addon != null);
        host.Run(1);
        return Addon!;
    }

    public static PopupAddon? Addon => Manager.GetInstance<UiCanvas_Popup>().Live()?.AddonHolder.Node.GetBelow<PopupAddon>();

    public static void GoBack(this TestHost host)
    {
        host.Press(Key.Escape);
        host.Run(1);
    }

    public static void TapOn(this TestHost host, Node button)
    {
        host.Tap(button);
        host.Run(1);
    }

    /// <summary>Ends a run as soon as the runner has died. Who would lose a bonus is asked twice.</summary>
    public static void GiveUp(this TestHost host)
    {
        host.TapOn(In(host.Await<UiCanvas_ContinueRun>(60), "Content/Plate/Ways/No"));
        if (Main.instance!.RuntimeStatisticsValues.CurrentRunBonus.RunBounusType == RunBonusType.None) return;
        host.Await<UiCanvas_Popup>();
        host.TapOn(Addon!.Node.Child("End")!);
    }
}
