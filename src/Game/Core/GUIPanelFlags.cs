namespace Varnel.Base;

/// <summary>What the check of templates overlooks in a panel.</summary>
[Flags]
public enum GUIPanelFlags
{
    None = 0,
    HealthCheck_IgnoreBadPanelType = 1,
    HealthCheck_IgnoreBadPath = 2,
    Dummy = 1 << 30,
}
