/*
 * Combines a current value with an amount, for the runtime additions of ModifyStatSkill and the
 * calculated stats of SkillStatSet.
 */
namespace Varnel.Skills;

public enum ModifyStatAction { Increment, Set, Multiply, Divide }

public static class ModifyStatActions
{
    /// <summary>
    /// An undefined action leaves the value as it is. With 10 and 4, Divide gives 2.5; dividing by
    /// 0 gives infinity or NaN, not an exception.
    /// </summary>
    public static float Apply(this ModifyStatAction action, float to, float amount) => action switch
    {
        ModifyStatAction.Increment => to + amount,
        ModifyStatAction.Set => amount,
        ModifyStatAction.Multiply => to * amount,
        ModifyStatAction.Divide => to / amount,
        _ => to,
    };
}
