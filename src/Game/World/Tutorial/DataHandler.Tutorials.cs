/*
 * Keeps tutorial progress as flags in userData and brings up the TutorialSystem when an unfinished
 * tutorial needs it.
 */
namespace Game;

public sealed partial class DataHandler
{
    public bool IsStuntTutorialDone => userData.getFlag(SaveFlagId.StuntTutorialDone);
    public void SetStuntTutorialDone(bool done) => userData.setFlag(SaveFlagId.StuntTutorialDone, done);
    public void GlideTutorialDone(bool done) => userData.setFlag(SaveFlagId.GlideTutorialDone, done);

    /// <summary>
    /// More than a query: while the tutorial is unfinished, a call also makes sure that the
    /// TutorialSystem exists.
    /// </summary>
    public partial bool CheckTutorial()
    {
        bool done = userData.getFlag(SaveFlagId.TutorialDone);
        if (!done) TutorialSystem.GetOrCreateInstance();
        return done;
    }

    /// <summary>Explains gliding, once in a player's life.</summary>
    public void CheckGlideTutorial()
    {
        // The flag is set only at the end of the glide routine, so until then a repeated call
        // relies on StartGlideTutorial to ignore it.
        if (!userData.getFlag(SaveFlagId.GlideTutorialDone)) TutorialSystem.GetOrCreateInstance().StartGlideTutorial();
    }

    public bool CheckIfFirstCollision()
    {
        bool first = !userData.getFlag(SaveFlagId.FirstCollisionDone);
        // Set in the same call, so the next call returns false.
        if (first) userData.setFlag(SaveFlagId.FirstCollisionDone, true);
        return first;
    }
}
