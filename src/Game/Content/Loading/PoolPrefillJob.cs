/*
 * Fills a pool over many steps, with State telling where the job stands. A pool that has a
 * template is only topped up to the target; otherwise the template is requested, awaited and set
 * before the first item is made. Index counts the items made until it reaches toCreate.
 */
namespace Varnel.Base;

/// <summary>Gives a pool its template and so many parked items, one in each step.</summary>
public sealed class PoolPrefillJob(string templatePath, BundleLoadRequest? templateRequest, ObjectPool pool, Node? defaultParent,
    short targetCount, int poolIndex, byte bundleIndex) : JobStep
{
    private const byte Begin = 0, Wait = 1, Fill = 2, FillKnown = 254, Over = 255;

    private BundleLoadRequest? templateRequest = templateRequest;
    private int toCreate;

    public override JobStatus Step(JobQueue queue)
    {
        switch (State)
        {
            // With a target of 10 and 7 free items, 3 are made; with 10 or more free the job ends
            // at once.
            case Begin when pool.PrefabSet:
                toCreate = targetCount - pool.FreeItemCount;
                if (toCreate <= 0) return JobStatus.Done;
                State = FillKnown;
                return AddItem();
            case Begin:
                toCreate = targetCount;
                templateRequest ??= ResLoadBase.LoadBundleAssetAsync(templatePath, ".prefab", bundleIndex, 1);
                State = Wait;
                return JobStatus.CallAgain;
            case Wait: return TakeTemplate();
            default: return AddItem();
        }
    }

    private JobStatus TakeTemplate()
    {
        if (!templateRequest!.IsDone) return JobStatus.AsyncLoad;
        // Without a template the pool stays unset and the job ends without items.
        if (templateRequest.AssetTransform.Live() is not Node template) return JobStatus.Done;
        State = Fill;
        pool.SetPrefab(template);
        pool.DefaultParent = defaultParent.Live();
        // Each pool parks its items 10 units from the next along Z: pool 0 at -10, pool 2 at -30.
        pool.DefaultPosition = new Vector3(-60, 0, -10 - 10 * poolIndex);
        pool.DefaultPositionOffsetPerItem = new Vector3(0, 2, 0);
        return Index < toCreate ? JobStatus.CallAgain : JobStatus.Done;
    }

    private JobStatus AddItem()
    {
        pool.AddItemToPool(deactivate: true);
        if (++Index < toCreate) return JobStatus.CallAgain;
        State = Over;
        return JobStatus.Done;
    }
}
