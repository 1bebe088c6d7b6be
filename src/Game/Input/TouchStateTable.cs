namespace Varnel.Input;

/// <summary>The fingers that are followed, each in a record that is used again and again.</summary>
public partial class TouchStateTable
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
        for (int i = 0; i < dragList.Length; i++) dragList[i] = new SwipeTouchRecord(null, badFingerId, 0, default);
    }

    /// <summary>Null when all records are in use.</summary>
    public SwipeTouchRecord? AddTouch(Node? target, int fingerId, Vector3 screenPos, Vector3 worldPos, float time) =>
        NotYet.Answer<SwipeTouchRecord?>(null);
    public SwipeTouchRecord? FindTouch(int fingerId) => NotYet.Answer<SwipeTouchRecord?>(null);
    public bool RemoveTouch(int fingerId) => NotYet.Answer(false);
    public bool RemoveTouch(SwipeTouchRecord record) => RemoveTouch(record.touchId);
}
