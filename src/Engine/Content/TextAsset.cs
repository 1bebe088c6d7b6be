/*
 * Holds a text that stays empty until engine code sets it.
 */
namespace Engine;

public sealed class TextAsset : Asset
{
    public string Text { get; internal set; } = "";
}
