namespace Engine;

/// <summary>Readers of ".clip" and ".controller".</summary>
internal static class MotionContent
{
    public static void Register() { }
}
