/*
 * Checks the jobs that put loaded assets to use: they create scene templates, interface templates
 * and pool items, or set a picture. Do hands a job to the queue, sees it wait for the shared
 * request, plays the end of the load by hand and lets the job finish. Jobs made from a template
 * have nothing to wait for, so one pass of the queue is enough. xUnit creates the class anew for
 * each case, so host, queue and request start fresh.
 */
using System.Numerics;

namespace Game.Tests;

public sealed class ApplyJobTests : IDisposable
{
    private readonly TestHost host = new(null, typeof(ResLoad).Assembly);
    private readonly JobQueue queue = new();
    private readonly BundleLoadRequest load = new("path", 1);

    public void Dispose() => host.Dispose();

    /// <summary>The job waits until the load is over and then does its work at once.</summary>
    private void Do(JobStep job, EngineObject? loaded)
    {
        queue.AddJob(job, false);
        queue.Run(1);
        Assert.Equal(JobStatus.AsyncLoad, job.LastStatus);
        // No bundle is read here: asset and started are set by hand, and 2 makes the job take the
        // load as over. A null asset plays a load that found nothing.
        load.asset = loaded;
        load.started = 2;
        queue.Run(1);
        Assert.True(job.IsDone);
    }

    /// <summary>
    /// The scale of 3 differs from the scales asked for, so a result shows whether the template's
    /// own scale was used.
    /// </summary>
    private static Node Template() => new("Template") { LocalScale = new Vector3(3) };

    [Theory]
    [InlineData(0)]
    [InlineData(180)]
    public void A_template_is_as_large_in_the_world_as_asked_whatever_its_parent_is(float turn)
    {
        Node parent = new("Parent") { LocalScale = new Vector3(2), LocalEuler = new Vector3(0, turn, 0), Position = new Vector3(5, 0, 0) };
        InstantiatePrefabJob job = InstantiatePrefabJob.CreateFromRequest(load, parent, new Vector3(1, 2, 3), Quaternion.Identity,
            Vector3.One, usePrefabScale: false, localPosition: false);
        Do(job, Template());
        // A world scale of 1 below a parent of scale 2 needs a local scale of 0.5. The template's
        // own 3 does not count, as usePrefabScale is false.
        Assert.Equal(new Vector3(0.5f), job.instance!.LocalScale);
        // The position is meant in the world, so the parent's place, scale and turn must be worked
        // out of it; the half turn leaves small rounding errors, hence the tolerance.
        Assert.True(Vector3.Distance(new Vector3(1, 2, 3), job.instance.Position) < 1e-4f);
    }

    [Fact]
    public void Below_a_parent_that_has_shrunk_away_a_template_has_its_size_once_the_parent_is_back()
    {
        // Below a scale of 0 no local scale gives a world scale of 1, and dividing by it would
        // give no usable number. The job must fall back to a local scale of 1, which shows once
        // the parent is back at 1.
        Node parent = new("Parent") { LocalScale = Vector3.Zero };
        InstantiatePrefabJob job = InstantiatePrefabJob.CreateFromTemplate(Template(), parent, default, Quaternion.Identity,
            Vector3.One, usePrefabScale: false, localPosition: false);
        queue.AddJob(job, false);
        queue.Run(1);
        parent.LocalScale = Vector3.One;
        Assert.Equal(Vector3.One, job.instance!.WorldScale);
    }

    [Fact]
    public void A_pose_can_count_from_the_parent_and_the_scale_come_from_the_template()
    {
        Node parent = new("Parent") { LocalScale = new Vector3(2), Position = new Vector3(5, 0, 0) };
        InstantiatePrefabJob job = InstantiatePrefabJob.CreateFromTemplate(Template(), parent, Vector3.UnitX, Quaternion.Identity,
            Vector3.One, usePrefabScale: true, localPosition: true);
        queue.AddJob(job, false);
        queue.Run(1);
        // One unit along x below a parent of scale 2 at x = 5 ends at 5 + 2 * 1 = 7. The local
        // scale stays the template's 3, although one was passed.
        Assert.Equal((new Vector3(7, 0, 0), new Vector3(3)), (job.instance!.Position, job.instance.LocalScale));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_waits_for_a_template_hears_that_there_is_none(bool parentGone)
    {
        Node parent = new("Parent");
        int told = 0;
        InstantiatePrefabJob job = InstantiatePrefabJob.CreateFromRequest(load, parent, default, Quaternion.Identity,
            Vector3.One, usePrefabScale: false, localPosition: false);
        // The sum tells the outcomes and the number of calls apart: 1 is a single call without an
        // instance, 100 a single call with one, and a second call would show as 2 or 200.
        job.onDone = done => told += done.instance == null ? 1 : 100;
        // A parent that is gone does not stop this job: it still makes the instance and reports
        // it. Only the missing template leads to a call without one.
        if (parentGone) parent.RemoveNow();
        Do(job, parentGone ? Template() : null);
        Assert.Equal(parentGone ? 100 : 1, told);
    }

    /// <summary>
    /// Having no parent from the start is allowed, but a parent that was removed while the load ran
    /// means that nothing is made, and so does a missing template.
    /// </summary>
    [Theory]
    [InlineData(true, false, false, 1)]
    [InlineData(true, true, false, 0)]
    [InlineData(false, false, false, 1)]
    [InlineData(true, false, true, 0)]
    public void Interface_templates_appear_only_while_their_place_is_there(bool hasParent, bool parentGone, bool missing, int ready)
    {
        Node? parent = hasParent ? new Node("Parent") { LocalScale = new Vector3(2) } : null;
        List<Node> made = [];
        // The scale of 4 is set as the local one, so the parent's 2 does not change it, unlike the
        // world scale of the jobs above.
        InstantiateUiPrefabJob job = new(load, parent, new Vector3(4), made.Add);
        if (parentGone) parent!.RemoveNow();
        Do(job, missing ? null : Template());
        Assert.Equal(ready, made.Count);
        if (ready > 0) Assert.Equal((new Vector3(4), parent), (made[0].LocalScale, made[0].Parent));
    }

    [Fact]
    public void A_missing_picture_leaves_its_place_empty()
    {
        Image image = new Node("Image").Add<Image>();
        // Starts hidden to prove that the job shows it even when the load brought no picture, so
        // that whoever waits for it is not left with a hidden node.
        Node shown = new("Shown") { Active = false };
        Do(new ApplySpriteJob(load, image, null, shown), null);
        Assert.Equal((null, true), (image.Sprite, shown.Active));
    }

    /// <summary>
    /// The wanted number is a total, not an addition: 3 free items and 5 wanted make 5, while 3
    /// free and 2 wanted stay 3, as nothing is taken away.
    /// </summary>
    [Theory]
    [InlineData(5, 0, 5)]
    [InlineData(0, 0, 0)]
    [InlineData(5, 3, 5)]
    [InlineData(2, 3, 3)]
    public void A_pool_is_filled_up_to_its_number(short wanted, int already, int expected)
    {
        ObjectPool pool = new("Pool", 5);
        if (already > 0) pool.SetPrefab(Template());
        for (int i = 0; i < already; i++) pool.AddItemToPool(true);
        load.asset = Template();
        load.started = 2;
        queue.AddJob(new PoolPrefillJob("", load, pool, new Node("Parked"), wanted, 4, 0), false);
        // Filling may be spread over several passes, so the queue runs until it is empty instead
        // of a fixed number of times.
        host.Until(() =>
        {
            queue.Run(0.01f);
            return queue.IsEmpty;
        });
        Assert.Equal(expected, pool.FreeItemCount);
        // The resting place is checked only for a pool that the job has filled from nothing; with
        // 0 wanted there is no item to take.
        if (already > 0 || wanted == 0) return;
        Assert.Equal((new Vector3(-60, 10, -50), "Parked"), (pool.Take(false).GetItem()!.Node.Position, pool.DefaultParent!.Name));
    }
}
