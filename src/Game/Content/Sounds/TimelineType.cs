namespace Game;

/// <summary>Cut-scenes; each value is the name of a template.</summary>
public enum TimelineType : byte { None, Mission_1_Saving_Brannik, COUNT }
