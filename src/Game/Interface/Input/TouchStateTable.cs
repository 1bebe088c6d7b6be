namespace Varnel.Input;

/// <summary>The fingers that are followed, each in a record that is used again and again.</summary>
public class TouchStateTable
{
    public const int badFingerId = -1;
    /// <summary>The mouse, and clicks made by code.</summary>
    public const int fingerIdMouse = -2;

    public int maxTouchCount { get; }
    public int numTouches { get; set; }
    public SwipeTouchRecord[] dragList { get; }

    // The last press on the interface, for counting quick ones.
    public Node? LastSelectedObject { get; set; }
    public float TimeLastSelect { get; set; }
    public int ClickCountLastSelected { get; set; }

    public TouchStateTable(int capacity)
    {
        maxTouchCount = Math.Max(capacity, 0);
        dragList = new SwipeTouchRecord[maxTouchCount];
        for (int i = 0; i < dragList.Length; i++) dragList[i] = new SwipeTouchRecord(target: null, badFingerId, time: 0, default);
    }

    /// <summary>Null when all records are in use.</summary>
    public SwipeTouchRecord? AddTouch(Node? target, int fingerId, Vector3 screenPos, Vector3 worldPos, float time)
    {
        if (FindTouch(badFingerId) is not { } free) return null;
        (free.target, free.touchId) = (target, fingerId);
        free.timeBegan = free.timeCurrent = free.timeLast = time;
        free.currentPos = free.lastPos = free.startPos = screenPos;
        free.currentWorldPos = free.lastWorldPos = free.startWorldPos = worldPos;
        numTouches++;
        return free;
    }

    public SwipeTouchRecord? FindTouch(int fingerId)
    {
        foreach (SwipeTouchRecord record in dragList)
            if (record.touchId == fingerId) return record;
        return null;
    }

    /// <summary>Frees every record of that finger; false when there is none.</summary>
    public bool RemoveTouch(int fingerId)
    {
        bool found = false;
        if (fingerId == badFingerId) return found;
        foreach (SwipeTouchRecord record in dragList)
        {
            if (record.touchId != fingerId) continue;
            record.Reset();
            numTouches--;
            found = true;
        }
        return found;
    }

    public bool RemoveTouch(SwipeTouchRecord record) => RemoveTouch(record.touchId);
}
