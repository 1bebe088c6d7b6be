// Nothing in the game calls these yet.
namespace Game;

public sealed partial class InputActions
{
    /// <summary>
    /// Sorts the hits, the nearest first, without the object itself. What lies farther away than 555 keeps its place behind the others.
    /// </summary>
    public static Hit[] SortObjectsByDistance(Node origin, Hit[] hits)
    {
        const float Farthest = 555;
        int own = Array.FindLastIndex(hits, hit => hit.Collider.Live()?.Node == origin);
        if (own >= 0)
        {
            hits = [.. hits[..own], .. hits[(own + 1)..]];
            Array.Reverse(hits);
        }
        for (int place = 0; place < hits.Length; place++)
        {
            int nearest = -1;
            float least = Farthest;
            for (int i = place; i < hits.Length; i++)
            {
                float distance = Vector3.Distance(hits[i].Point, origin.Position);
                if (distance < least) (nearest, least) = (i, distance);
            }
            if (nearest >= 0) (hits[place], hits[nearest]) = (hits[nearest], hits[place]);
        }
        return hits;
    }
}
