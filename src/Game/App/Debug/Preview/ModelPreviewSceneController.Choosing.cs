/*
 * Chooses which templates the preview shows and which of them is selected. SelectList or
 * ShowEverything clears the display, gives each template its place and hands the list to Show,
 * which only queues it: the loading code then fills previewHolder bit by bit. The slider's value
 * is an index into that same list and moves the camera and both terrains to the chosen template.
 */
namespace Game;

// What the controls call.
public sealed partial class ModelPreviewSceneController
{
    private const float Gap = 5;

    private Node? previewHolder;
    private TemplateInfo? selectedTemplate;

    /// <summary>−1 shows what the dropdown says, where everything comes before the first list.</summary>
    public void SelectList(int index)
    {
        GameLog.Write(this, "SelectList " + ByteOrderUtil.IntToText(index));
        if (index == -1)
        {
            // The dropdown's entry 0 stands for everything, so entry 3 is list 2.
            if (DropdownElement.Value > 0) SelectList(DropdownElement.Value - 1);
            else ShowEverything();
            return;
        }
        ClearDisplay();
        // As uint a negative index becomes huge, so one comparison rejects both ends. The display
        // is already cleared and stays empty.
        if ((uint)index >= (uint)ListInfos.Length) return;
        TemplateInfo[] templates = ListInfos[index].ListTemplates;
        // ShowEverything overwrites these places with its own row, so they are set anew for each
        // list.
        foreach (TemplateInfo template in templates) template.InstantiatePos = template.Position;
        Show([.. templates]);
    }

    public void SliderValueChanged(float value)
    {
        // The slider's Max is the count itself, one past the last index, so that value has to be
        // refused here.
        if (pendingTemplates is null || value < 0 || value >= pendingTemplates.Count) return;
        selectedTemplate = pendingTemplates[(int)value];
        float x = selectedTemplate.InstantiatePos.X;
        foreach (Node follower in new[] { Node, Terrain, Terrain2 }) follower.Position = follower.Position with { X = x };
        if (selectedTemplate.Instance.Live() is { } shown) RotationSphere.Rotation = shown.Rotation;
        ShowTemplateInfo(selectedTemplate);
    }

    public void ButtonLeft()
    {
        if (SliderElement.Value > 0) SliderElement.Value--;
    }

    public void ButtonRight()
    {
        // With no list the comparison with null is false, and the button does nothing.
        if (SliderElement.Value + 1 < pendingTemplates?.Count) SliderElement.Value++;
    }

    public void ResetRotation()
    {
        RotationSphere.Rotation = Quaternion.Identity;
        Node.Position = Node.Position with { Z = -10 };
    }

    private void ShowEverything()
    {
        GameLog.Write(this, "SelectEverything");
        ClearDisplay();
        List<TemplateInfo> all = [.. ListInfos.SelectMany(static list => list.ListTemplates)];
        // Descending by plain text comparison, so it is newest first only if the dates sort as
        // text.
        all.Sort(static (a, b) => string.CompareOrdinal(b.ModifiedDate, a.ModifiedDate));
        float x = 0;
        for (int i = 0; i < all.Count; i++)
        {
            // BoundsLeft is negative for a part left of the origin. After a first template
            // reaching to 3, x is 8; a second with BoundsLeft −2 is placed at 10, so its left edge
            // is at 8, a Gap of 5 away.
            if (i > 0) x -= all[i].BoundsLeft;
            all[i].InstantiatePos = new Vector3(x, 0, 0);
            x += all[i].BoundsRight + Gap;
        }
        Show(all);
    }

    private void ClearDisplay()
    {
        if (previewHolder != null) Tools.Destroy(previewHolder);
        previewHolder = null;
        selectedTemplate = null;
        pendingTemplates = null;
        // Loads still under way are forgotten, so their results never enter the next display.
        loadingTemplates.Clear();
        ShowTemplateInfo(null);
    }

    private void Show(List<TemplateInfo> templates)
    {
        pendingTemplates = templates;
        nextPendingIndex = 0;
        previewHolder = new Node("holder");
        SliderElement.Max = templates.Count;
        SliderElement.Value = 0;
    }

    private void ShowTemplateInfo(TemplateInfo? template)
    {
        UiText1.Text = template is null ? "" : template.Name + "\n" + (template.ExtraText is { Length: > 0 } more ? more + "\n" : "");
        UiText2.Text = template is null ? ""
            : "Modified: " + template.ModifiedDate + "\nTris: " + ByteOrderUtil.IntToText(template.CountTris)
            + "\nVerts: " + ByteOrderUtil.IntToText(template.CountVerts) + "\n";
    }
}
