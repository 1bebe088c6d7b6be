/*
 * Checks which nodes UiRaycast finds under a point and in what order. The helper Under gathers the
 * hits and joins their names front-most first, so an empty text means that nothing was hit. The
 * tests lay out rectangles with Stage and then probe points, switch conditions off and on, or look
 * through a camera.
 */
using System.Numerics;

namespace Engine.Tests.Controls;

public sealed class RaycastTests
{
    private static string Under(float x, float y)
    {
        List<UiHit> hits = [];
        UiRaycast.All(new Vector2(x, y), hits);
        return string.Join(" ", hits.Select(hit => hit.Node!.Name));
    }

    [Fact]
    public void The_front_most_comes_first()
    {
        using TestHost host = new();
        Node canvas = new Stage().Canvas;
        Node back = Stage.Image(canvas, "back", 0, 0, 200, 200);
        Stage.Image(back, "child", 0, 0, 100, 100);
        Stage.Image(canvas, "front", 0, 0, 200, 200);
        Stage.Rect(canvas, "bare", 0, 0, 200, 200);         // no graphic, so nothing to hit
        // Has no Image, but CanvasRaycastTarget makes its rectangle something to hit.
        Stage.Rect(canvas, "unseen", 0, 0, 50, 50).Node.Add<CanvasRaycastTarget>();

        Node higher = new("higher");
        // The higher Order puts this canvas before the other, and its image is hit though its
        // colour is clear.
        higher.Add<Canvas>().Order = 5;
        higher.Add<Raycaster>();
        Stage.Image(higher, "top", 0, 0, 200, 200).Get<Image>()!.Color = Color.Clear;

        Assert.Equal("top unseen front child back", Under(25, 25));
        // This point lies outside the child, which ends at 100, and outside unseen, which ends at
        // 50.
        Assert.Equal("top front back", Under(150, 150));
        Assert.Equal("", Under(300, 150));
    }

    [Fact]
    public void Only_what_can_be_seen_and_wants_touches_is_hit()
    {
        using TestHost host = new();
        Node canvas = new Stage().Canvas;
        Node mask = Stage.Rect(canvas, "mask", 0, 0, 100, 100).Node;
        RectMask clip = mask.Add<RectMask>();
        Node masked = Stage.Image(mask, "a", 0, 0, 300, 300);
        Assert.Equal("a", Under(50, 50));
        Assert.Equal("", Under(150, 150));
        // The clip stays off from here on. Each later switch is set back before the next is tried,
        // so an empty result has a single cause.
        clip.Enabled = false;
        Assert.Equal("a", Under(150, 150));

        CanvasGroup group = mask.Add<CanvasGroup>();
        group.TakesTouches = false;
        Assert.Equal("", Under(50, 50));
        group.TakesTouches = true;

        Image image = masked.Get<Image>()!;
        image.RaycastTarget = false;
        Assert.Equal("", Under(50, 50));
        image.RaycastTarget = true;
        image.Enabled = false;
        Assert.Equal("", Under(50, 50));
        image.Enabled = true;
        mask.Active = false;
        Assert.Equal("", Under(50, 50));
        mask.Active = true;

        canvas.Get<Raycaster>()!.Enabled = false;
        Assert.Equal("", Under(50, 50));
    }

    [Fact]
    public void Canvases_in_the_world_are_touched_where_their_camera_shows_them_and_never_behind_it()
    {
        using TestHost host = new();
        new Node("camera").Add<Camera>();
        foreach ((string name, float z) in new[] { ("ahead", 10f), ("behind", -10f) })
        {
            Node canvas = new(name + " canvas") { Position = new Vector3(0, 0, z), LocalScale = new Vector3(0.01f) };
            canvas.Add<Canvas>().Mode = CanvasMode.World;
            canvas.Add<Raycaster>();
            Stage.Image(canvas, name, 100, 0, 100, 100);
        }
        // Finds the image and not its canvas, because the canvas has the longer name "ahead
        // canvas".
        Vector2 seen = TestHost.PixelOf(Scenes.Find("ahead")!);
        Assert.InRange(seen.X, 400, 700);
        Assert.Equal("ahead", Under(seen.X, seen.Y));
        // The mirror point about the middle of the picture. The image behind has the same x and y
        // at the opposite depth, so a projection that ignored the sign of the depth would show it
        // there.
        Assert.Equal("", Under(720 - seen.X, 1280 - seen.Y));
    }
}
