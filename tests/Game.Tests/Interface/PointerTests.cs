/*
 * Feeds touches and clicks made by code into the input handling and checks what comes of them. All
 * tests but the one on distances start the menu with Start; they then use the Open button of the
 * home screen, a sphere, or a pair of nodes from Put whose notes show which of the two was told of
 * an event. A touch is set first and takes effect when a frame runs, so the checks come after the
 * frames. Hold, Release and Tap cover the usual gestures, while Touch with Frame sets the single
 * phases by hand.
 */
using static Game.Tests.PanelProgram;

namespace Game.Tests;

public sealed class PointerTests
{
    private static readonly Vector2 Middle = new(360, 640);

    private static InputHandler Input => InputHandler.instance!;

    [Fact]
    public void A_press_belongs_to_what_it_began_on_until_a_drag_takes_it_over()
    {
        using TestHost host = Start();
        (PointerNotes outer, PointerNotes inner) = Put(Middle);
        host.Hold(Middle);
        // At 30 pixels the finger still counts as resting, so the release is a click. The second
        // gesture goes 31 and becomes a drag.
        host.Hold(Middle + new Vector2(30, 0));
        host.Release();
        Assert.Equal(["enter", "down", "up", "click 1", "exit"], inner.Notes);
        // The outer node is made ready at the press but gets no begin, as the limit was not
        // passed.
        Assert.Equal(["enter", "ready", "exit"], outer.Notes);

        inner.Notes.Clear();
        outer.Notes.Clear();
        host.Hold(Middle);
        host.Hold(Middle + new Vector2(31, 0));
        // The outer node reaches 250 pixels to either side, so at 300 the finger has left it. The
        // exit comes, and the drag goes on nevertheless.
        host.Hold(Middle + new Vector2(300, 0));
        host.Release();
        Assert.Equal(["enter", "down", "up", "exit"], inner.Notes);
        Assert.Equal(["enter", "ready", "begin", "drag", "exit", "drag", "end"], outer.Notes);

        // The finger is up again before it was seen to move.
        inner.Notes.Clear();
        outer.Notes.Clear();
        TestHost.Touch(1, TouchPhase.Began, Middle);
        host.Frame();
        // Way and release arrive together, so begin, drag and end must all come from this one
        // frame. At 31 pixels the finger is still on the outer node, which is why its exit follows
        // the end here.
        TestHost.Touch(1, TouchPhase.Ended, Middle + new Vector2(31, 0));
        host.Frame();
        Assert.Equal(["enter", "down", "up", "exit"], inner.Notes);
        Assert.Equal(["enter", "ready", "begin", "drag", "end", "exit"], outer.Notes);
    }

    [Theory]
    [InlineData(60)]
    [InlineData(20)]
    [InlineData(10)]
    public void A_quick_stroke_moves_a_list_far_however_few_frames_see_it(int framesPerSecond)
    {
        const float seconds = 0.15f, way = 300;
        using TestHost host = Start();
        (PointerNotes outer, PointerNotes inner) = Put(Middle);
        ScrollView list = outer.Node.Add<ScrollView>();
        list.Content = inner.Node.Get<UiRect>()!;
        // The content is much longer than the 1200 pixels allowed below, so its end does not stop
        // the movement.
        list.Content.Size = new Vector2(500, 5000);
        // At 10 frames per second the step is 0.1, so the loop sees only the times 0 and 0.1, at 0
        // and 200 pixels. The last 100 pixels come with the release.
        float step = 1f / framesPerSecond, before = list.Content.AnchoredPosition.Y;
        for (float time = 0; time < seconds; time += step)
        {
            TestHost.Touch(1, time == 0 ? TouchPhase.Began : TouchPhase.Moved, Middle + new Vector2(0, way * time / seconds));
            host.Frame(step);
        }
        TestHost.Touch(1, TouchPhase.Ended, Middle + new Vector2(0, way));
        // Four seconds let the list run out, with frames as long as those of the stroke.
        host.Run(4, step);
        // The finger went 300 pixels, so the list must come to rest between 600 and 1200: it has
        // to coast on, and by a similar way at each frame rate.
        Assert.InRange(list.Content.AnchoredPosition.Y - before, 2 * way, 4 * way);
    }

    /// <summary>
    /// Each pause comes before its tap. The numbers are not a plain one, two, three: the second
    /// quick press still reads 1 and the third 2, while a press after 0.4 seconds reads 0 and the
    /// quick one after it 1.
    /// </summary>
    [Theory]
    [InlineData("1 1 2", 0.1f, 0.1f, 0.1f)]
    [InlineData("1 0 1", 0.1f, 0.4f, 0.1f)]
    public void Quick_presses_on_one_thing_are_counted(string counts, params float[] pauses)
    {
        using TestHost host = Start();
        (_, PointerNotes notes) = Put(Middle);
        foreach (float pause in pauses)
        {
            host.Run(pause);
            host.Tap(Middle);
        }
        Assert.Equal(counts, string.Join(' ', notes.Notes.FindAll(static note => note.StartsWith("click", StringComparison.Ordinal)).Select(static note => note[6..])));
    }

    [Fact]
    public void Only_two_fingers_count()
    {
        using TestHost host = Start();
        // Fingers 4, 5 and 6 come down in one frame; the first two take the two records and the
        // last is left out.
        for (int finger = 4; finger < 7; finger++) TestHost.Touch(finger, TouchPhase.Began, Middle);
        host.Frame();
        Assert.Equal((2, true, false), (Input.dragList.numTouches, Input.dragList.FindTouch(5) is not null, Input.dragList.FindTouch(6) is not null));

        TestHost.Touch(4, TouchPhase.Ended, Middle);
        host.Frame();
        TestHost.Touch(7, TouchPhase.Began, Middle);
        host.Frame();
        // Finger 4 has given up the first record, and the new finger gets that one while 5 is
        // still down.
        Assert.Same(Input.dragList.dragList[0], Input.dragList.FindTouch(7));
    }

    [Fact]
    public void A_release_that_is_never_told_ends_the_press()
    {
        using TestHost host = Start();
        (_, PointerNotes notes) = Put(Middle);
        host.Hold(Middle);
        // Without a camera there is no mouse.
        MainBase.ActiveCamera = null;
        host.Frame();
        // The press ends with an up but without a click, since no release was seen on the node.
        Assert.Equal(["enter", "down", "up", "exit"], notes.Notes);
        // The records must be blank again, or a lost press would keep its place from later
        // fingers.
        Assert.All(Input.dragList.dragList, record => Assert.Equal((TouchStateTable.badFingerId, 0), (record.touchId, record.CustomFlags)));
    }

    [Fact]
    public void Of_two_buttons_clicked_at_once_one_acts()
    {
        using TestHost host = Start();
        Node button = Manager.GetLatestPanel()!.Node.Child("Content")!.Child("Open")!;
        Vector2 at = TestHost.PixelOf(button);
        for (int finger = 0; finger < 2; finger++) TestHost.Touch(finger, TouchPhase.Began, at);
        host.Frame();
        for (int finger = 0; finger < 2; finger++) TestHost.Touch(finger, TouchPhase.Ended, at);
        host.Frame();
        // Both fingers let go in the same frame, yet only one panel has been asked for.
        Assert.Equal(1, Manager.loadingPanelsCount);

        // While something loads every press is refused, so no second panel can be asked for.
        host.Tap(button);
        // The first load may be over by the time the tap has run its frames, so 0 is right as well
        // as 1.
        Assert.True(Manager.loadingPanelsCount <= 1);
        host.Run(1);
        Assert.Equal([PanelId.UiCanvas_Home, PanelId.UiCanvas_DailyMissions], Manager.activePanels.Select(panel => panel.panelType));
        Assert.Equal(0, Input.inputUsedForFrame);
    }

    [Fact]
    public void Code_can_click_and_is_told_what_came_of_it()
    {
        using TestHost host = Start();
        Node button = Manager.GetLatestPanel()!.Node.Child("Content")!.Child("Open")!;
        Vector3 at = new(TestHost.PixelOf(button), 0);
        Image face = button.Get<Image>()!;
        Sprite? raised = face.Sprite;
        // The calls run in the order written, and the one that succeeds with 0 comes last because
        // the load it starts would get in the way of the others. Away from the button the answer
        // is 1; on it, with another event or argument, it is 5.
        Assert.Equal([1, 5, 5, 0],
        [
            Input.TryClickInputListener(new Vector3(5, 1200, 0), ID.Event_OpenPanel, "19"),
            Input.TryClickInputListener(at, ID.Event_ClosePanel, "19"), Input.TryClickInputListener(at, ID.Event_OpenPanel, ""),
            Input.TryClickInputListener(at, ID.Event_OpenPanel, "19"),
        ]);
        // A click by code must leave neither the pressed look nor a touch behind.
        Assert.Equal((raised, 0), (face.Sprite, Input.dragList.numTouches));
        Assert.NotNull(Input.TryClickScreenPosition(at));
        Assert.NotNull(Input.TryClickScreenPosition(at));
        // No frame has run since the two clicks before, so both touches are taken and a third
        // click gets nothing; the call below answers 2 for the same reason.
        Assert.Null(Input.TryClickScreenPosition(at));
        Assert.Equal(2, Input.TryClickInputListener(at, ID.Event_OpenPanel, "19"));
    }

    [Fact]
    public void A_finger_turns_the_sphere_that_it_began_on_until_the_state_changes()
    {
        using TestHost host = Start();
        // Open panels would lie over the sphere and take the touch.
        Manager.CloseAllGUIPanels(PanelId.None, true);
        Main.instance!.SetGameState(GameState.ModelPreview);
        Camera camera = MainBase.ActiveCamera!;
        Node sphere = new("RotationSphere") { Layer = LayerIds.layer_InputLayer };
        sphere.Add<SphereCollider>().Radius = 1;
        // The sphere lies on the ray through the touched point, so the press is sure to hit its
        // collider.
        sphere.Position = camera.ScreenRay(Middle).At(5);

        host.Hold(Middle);
        host.Hold(Middle + new Vector2(40, 0));
        Quaternion turned = sphere.Rotation;
        // The near side follows the finger to the right.
        Vector3 near = -camera.Node.Forward;
        Assert.True(Vector3.Dot(Vector3.Transform(near, turned), camera.Node.Right) > 0.05f);

        // Setting the same state again is enough to end the hold: the finger stays down and moves
        // on, but the sphere rests until a new press.
        Main.instance.SetGameState(GameState.ModelPreview);
        host.Hold(Middle + new Vector2(80, 0));
        Assert.Equal(turned, sphere.Rotation);
        host.Release();
        host.Hold(Middle);
        host.Hold(Middle - new Vector2(40, 0));
        Assert.NotEqual(turned, sphere.Rotation);
    }

    [Fact]
    public void Distances_are_those_on_the_glass_whatever_the_picture_is_drawn_with()
    {
        using TestHost host = new(null, typeof(GameInfo).Assembly);
        InputHandler input = new Node("Input").Add<InputHandler>();
        Vector2 before = input.PixelsToCentimeters(new Vector2(200, 100));
        // At 96 pixels to the inch, 200 pixels are about 5.29 centimetres.
        Assert.Equal(200 / (96 / 2.54f), before.X, 3);
        input.SetScreenResolution(360, 640);
        // Once the picture is 360 by 640, half as many pixels cover the same distance on the
        // glass.
        Assert.Equal(before, input.PixelsToCentimeters(new Vector2(100, 50)));
    }

    /// <summary>Something to press inside of something to drag, above everything.</summary>
    private static (PointerNotes Outer, PointerNotes Inner) Put(Vector2 at)
    {
        Node canvas = new("Canvas");
        // The high order puts the canvas over the home screen, which would otherwise get the
        // touches.
        canvas.Add<Canvas>().Order = 50;
        canvas.Add<Raycaster>();
        // Being a child, the inner node lies over the outer one, and a drag that it does not
        // handle can go to its parent.
        Node outer = new("Outer", canvas), inner = new("Inner", outer);
        outer.Add<UiRect>().Size = new Vector2(500, 500);
        outer.Add<Image>();
        inner.Add<UiRect>();
        inner.Add<Image>();
        outer.Position = new Vector3(at, 0);
        return (outer.Add<DragNotes>(), inner.Add<PressNotes>());
    }
}
