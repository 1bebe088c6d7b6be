namespace Game;

/// <summary>The known stretches of one lane at one height. Each follows the one before it without a gap.</summary>
public struct LaneSlices
{
    public const int MaxSlices = 50;
    /// <summary>Passed stretches are dropped down to so many.</summary>
    private const int FewestSlices = 2;

    /// <summary>A ring: the newest stretch follows the others until it takes the place of the oldest.</summary>
    public PathSlice[] Slices;
    public int CountSlices;
    /// <summary>Place of the newest stretch, which still grows.</summary>
    public int SliceIndex;
    /// <summary>Whether the search begins anew at the next step.</summary>
    public bool NeedReset;
    /// <summary>Where the oldest known stretch begins.</summary>
    public float NearZ;
    /// <summary>Where the newest stretch ends as far as it is known. In an obstacle that may lie ahead of the search.</summary>
    public float FarZ;
    /// <summary>The next ray begins at the z of this place.</summary>
    public Vector3 CurrentPos;

    public readonly int OldestSliceIndex() => (SliceIndex - CountSlices + 1 + MaxSlices) % MaxSlices;

    /// <summary>Begins anew with one stretch that has no length yet.</summary>
    public void Reset(in LaneInfo info, float z)
    {
        Slices ??= new PathSlice[MaxSlices];
        Array.Fill(Slices, new PathSlice { MyFieldType = info.DefaultFieldType, MyGroundType = info.DefaultGroundType });
        Slices[0].StartZ = NearZ = FarZ = z;
        CurrentPos = new Vector3(0, 0, z);
        CountSlices = 1;
        SliceIndex = 0;
        NeedReset = false;
    }

    public void ExtendCurrentSlice(float z)
    {
        Slices[SliceIndex].Distance = z - Slices[SliceIndex].StartZ;
        FarZ = z;
    }

    /// <summary>Ends the newest stretch at z, and notes with it what its end asks of the runner; the next one begins there.</summary>
    /// <param name="limitNearZ">Stretches that end before it are dropped.</param>
    public void AddSlice(FieldType type, float z, ForceChangeType force, float limitNearZ)
    {
        while (CountSlices > FewestSlices && EndOf(OldestSliceIndex()) < limitNearZ) CountSlices--;
        ref PathSlice last = ref Slices[SliceIndex];
        (last.Distance, last.BuildDone, last.ForceChange) = (z - last.StartZ, true, force);
        SliceIndex = (SliceIndex + 1) % MaxSlices;
        CountSlices = Math.Min(CountSlices + 1, MaxSlices);
        ref PathSlice next = ref Slices[SliceIndex];
        (next.StartZ, next.Distance, next.MyFieldType, next.BuildDone) = (z, 0, type, false);
        NearZ = Slices[OldestSliceIndex()].StartZ;
        FarZ = z;
    }

    /// <summary>The newest stretch that starts at or before z; −1 without one.</summary>
    public readonly int FindSliceIndex(float z)
    {
        int oldest = OldestSliceIndex(), found = -1;
        for (int low = 0, high = CountSlices - 1; low <= high;)
        {
            int middle = (low + high) / 2;
            if (Slices[(oldest + middle) % MaxSlices].StartZ > z) high = middle - 1;
            else
            {
                found = (oldest + middle) % MaxSlices;
                low = middle + 1;
            }
        }
        return found;
    }

    private readonly float EndOf(int index) => Slices[index].StartZ + Slices[index].Distance;
}
