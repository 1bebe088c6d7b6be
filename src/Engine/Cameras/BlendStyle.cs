/*
 * Cut covers at once, Linear grows evenly, Ease starts and ends gently.
 */
namespace Engine;

public enum BlendStyle { Cut, Linear, Ease }
