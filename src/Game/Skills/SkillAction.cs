namespace Varnel.Skills;

/// <summary>The event that starts a group of skills.</summary>
public enum SkillAction : byte { None, OnAttack, OnActivate, OnDamageTaken, OnDeath, OnUiPanelActivated }
