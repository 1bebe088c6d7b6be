namespace Game;

/// <summary>Loads the templates 01, 02 and so on of a folder until a number is missing.</summary>
public sealed partial class NumberedTemplateLoadJob : JobStep
{
    /// <param name="capacity">Loads under way at a time.</param>
    public NumberedTemplateLoadJob(int capacity, string prefix, List<Node> target) { }

    public override JobStatus Step(JobQueue queue) => NotYet.Answer(JobStatus.Done);
}
