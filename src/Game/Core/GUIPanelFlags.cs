namespace Varnel.Base;

/// <summary>What a check of templates is to overlook in a panel. None asks yet.</summary>
[Flags]
public enum GUIPanelFlags
{
    None = 0,
    HealthCheck_IgnoreBadPanelType = 1,
    HealthCheck_IgnoreBadPath = 2,
    Dummy = 1 << 30,
}
