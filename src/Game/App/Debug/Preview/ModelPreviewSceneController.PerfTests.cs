/*
 * Measures what many copies of one template cost, optionally with extra processor load, and what
 * drawing into textures costs. StartPerfTests fills the dropdown; a choice there clears the last
 * test, reads the input fields and builds the copies under perfTestRoot, which
 * PositionPerfTestObjects lays out in a grid. PressCpu burns the time set in cpuPressureMicros.
 * The texture test runs separately as a routine over several frames and restores the active camera
 * when it ends.
 */
using System.Diagnostics;

namespace Game;

// Many copies of one template, and work for the processor, to see what they cost.
public sealed partial class ModelPreviewSceneController
{
    private const int MostCopies = 100_000, MostColumns = 100, MostMicros = 100_000, UsualColumns = 4, MicrosAtStart = 3000;
    private const float AreaLeft = -5, AreaWidth = 10, AreaLength = 140;

    public UiRect perfTestHolder = null!;
    public Dropdown perfTestIndexDropdown = null!;
    public InputField perfTestCountInputField = null!;
    public InputField perfTestColumnCountInputField = null!;
    public InputField perfTestCpuPressureInputField = null!;
    public InputField perfTestRenderTextureCountInputField = null!;
    /// <summary>Has no effect: shaders have no levels of detail here, and the number is only kept.</summary>
    public InputField perfTestShaderMaxLodInputField = null!;

    /// <summary>What would disturb the measurements, besides the preview's own elements.</summary>
    public Node[] hiddenByPerfTest = [];

    private readonly Stopwatch cpuStopwatch = new();
    /// <summary>
    /// Stays false until the dropdown is filled, so that value changes before then start nothing.
    /// </summary>
    private bool perfTestReady;
    /// <summary>The children are what can be tested with.</summary>
    private Node? perfTestTemplates;
    private int perfTestCount, perfTestColumnCount = UsualColumns, cpuPressureMicros;
    private PerfTestPositioning perfTestPositioning;
    private bool renderTestRunning;

    /// <summary>
    /// COUNT is no arrangement but marks the end, where the toggle wraps to the first.
    /// </summary>
    private enum PerfTestPositioning { LinearSpaced, GroupedSameZPos, COUNT }

    internal Node? perfTestRoot { get; private set; }
    internal int ShaderMaxLod { get; private set; } = int.MaxValue;

    /// <summary>
    /// The choice is read from the dropdown, not the argument. Entry 0 is blank and gives −1, which
    /// only clears the last test.
    /// </summary>
    public void OnValueChanged_perfTestIndex(int ignored)
    {
        if (!perfTestReady) return;
        int index = perfTestIndexDropdown.Value - 1;
        ClearPerfTest();
        GameLog.Write(this, "OnValueChanged_perfTestIndex " + ByteOrderUtil.IntToText(index));
        // A refused start has already made the root and overwritten some of the numbers, so it is
        // cleared again.
        if (index >= 0 && perfTestTemplates != null && !StartPerfTest(perfTestTemplates.Child(index))) ClearPerfTest();
    }

    public void OnClick_TogglePositioning()
    {
        if (++perfTestPositioning == PerfTestPositioning.COUNT) perfTestPositioning = PerfTestPositioning.LinearSpaced;
        PositionPerfTestObjects();
    }

    public void OnClick_PerfTestCombineObjects()
    {
        // A root that has a Block is not combined again.
        if (perfTestRoot != null && perfTestRoot.Get<Block>() == null) CombineMeshes(perfTestRoot, Terrain.Get<Block>()!.MyBlockTemplate);
    }

    public void OnClick_SetShaderLod()
    {
        if (TryRead(perfTestShaderMaxLodInputField, out int level)) ShaderMaxLod = level;
    }

    public void OnClick_PerfTestRenderTexture()
    {
        // A negative count is taken as 0, and a second run is refused while one is going on.
        if (!renderTestRunning && TryRead(perfTestRenderTextureCountInputField, out int count)) Run(RenderIntoTextures(Math.Max(count, 0)));
    }

    public void TogglePerfTestVisible()
    {
        bool shown = perfTestHolder.Node.Active = !perfTestHolder.Node.Active;
        // These elements are set opposite to the panel, whatever their state was before. The
        // holder is null while nothing is displayed.
        foreach (Node? own in (Node?[])[OptionsButton.Node, previewHolder, UiText1.Node, UiText2.Node, RotationSphere, .. hiddenByPerfTest])
            if (own != null) own.Active = !shown;
    }

    private void StartPerfTests()
    {
        perfTestTemplates = (Node?)Assets.BuiltIn.Load("builtin/Prefabs/PerfTest.prefab", typeof(Node));
        // Labels count from 1 behind the blank entry, so the number in a label equals the
        // dropdown's value.
        if (perfTestTemplates != null)
            perfTestIndexDropdown.Options = ["", .. Enumerable.Range(0, perfTestTemplates.ChildCount)
                .Select(i => ByteOrderUtil.IntToText(i + 1) + " " + perfTestTemplates.Child(i).Name)];
        perfTestReady = true;
        // This load holds until a choice in the dropdown clears or replaces it.
        cpuPressureMicros = MicrosAtStart;
    }

    private void ClearPerfTest()
    {
        if (perfTestRoot != null) Tools.Destroy(perfTestRoot);
        perfTestRoot = null;
        (cpuPressureMicros, perfTestColumnCount, perfTestCount) = (0, UsualColumns, 0);
    }

    /// <summary>
    /// False when a field holds no number or one out of range. A negative cpu pressure passes and
    /// means none. The caller has to clean up after false.
    /// </summary>
    private bool StartPerfTest(Node template)
    {
        GameLog.Write(this, "perf test " + template.Name);
        perfTestRoot = new Node("perf test");
        if (!TryRead(perfTestCountInputField, out perfTestCount) || perfTestCount is < 1 or > MostCopies
            || !TryRead(perfTestCpuPressureInputField, out cpuPressureMicros) || cpuPressureMicros > MostMicros
            || !TryRead(perfTestColumnCountInputField, out perfTestColumnCount) || perfTestColumnCount is < 1 or > MostColumns)
            return false;
        // Each copy is made active, whatever the template's own state.
        for (int i = 0; i < perfTestCount; i++) template.Copy(perfTestRoot).Active = true;
        PositionPerfTestObjects();
        return true;
    }

    private void PositionPerfTestObjects()
    {
        if (perfTestRoot == null) return;
        // Rounded up so that a part row counts: 10 copies in 4 columns give 13 / 4 = 3 rows.
        int rows = (perfTestCount + perfTestColumnCount - 1) / perfTestColumnCount;
        // Columns spread from −5 to 5 and rows from 0 to 140: 4 columns are 3.33 apart, 3 rows 70.
        // A single column or row has no gap to divide by.
        float across = perfTestColumnCount < 2 ? 0 : AreaWidth / (perfTestColumnCount - 1), along = rows < 2 ? 0 : AreaLength / (rows - 1);
        for (int i = 0; i < perfTestRoot.ChildCount; i++)
        {
            (int row, int column) = Math.DivRem(i, perfTestColumnCount);
            // Grouping puts ten rows almost at one depth, a hundredth apart: row 23 is at 20 times
            // the row distance plus 0.23.
            float z = perfTestPositioning == PerfTestPositioning.LinearSpaced ? along * row : along * 10 * (row / 10) + row / 100f;
            perfTestRoot.Child(i).Position = new Vector3(AreaLeft + across * column, 0, z);
        }
    }

    /// <summary>
    /// Spins instead of sleeping, so that the calling thread is really busy for the whole time.
    /// </summary>
    private void PressCpu()
    {
        if (cpuPressureMicros < 1) return;
        cpuStopwatch.Restart();
        while (cpuStopwatch.Elapsed.TotalMicroseconds < cpuPressureMicros) { }
    }

    /// <summary>Draws the scene into textures. Meanwhile the screen shows nothing of it.</summary>
    private IEnumerator<Wait> RenderIntoTextures(int count)
    {
        renderTestRunning = true;
        Camera active = MainBase.ActiveCamera!, drawing = new Node("render test", Node).Add<Camera>();
        drawing.CopyFrom(active);
        // Disabled, the camera draws only when Draw is called below.
        drawing.Enabled = false;
        drawing.Background = new Color(0.1f, 0.1f, 0.1f, 0);
        // Kept for the finally block; with a mask of 0 the active camera draws no layer during the
        // test.
        int mask = active.Mask;
        active.Mask = 0;
        List<RenderTexture> textures = [];
        try
        {
            yield return Wait.NextFrame;
            for (int i = 0; i < count; i++)
                if (RenderTexture.Create(Screen.Width, Screen.Height).Live() is { } texture) textures.Add(texture);
            yield return Wait.RealSeconds(1);
            DebugWindow.Lag(1);
            foreach (RenderTexture texture in textures)
            {
                drawing.Target = texture;
                drawing.Draw();
                texture.ReadPixel(Screen.Width / 2, Screen.Height / 2);
            }
        }
        finally
        {
            // Also when the scene is left meanwhile.
            foreach (RenderTexture texture in textures) texture.RemoveNow();
            Tools.Destroy(drawing.Node);
            // The active camera may have been destroyed during the waits.
            if (active != null) active.Mask = mask;
            renderTestRunning = false;
        }
    }

    /// <summary>
    /// Takes digits with an optional leading sign. Spaces, separators or an empty field fail, and
    /// number is then 0.
    /// </summary>
    private static bool TryRead(InputField field, out int number) =>
        int.TryParse(field.Text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out number);
}
