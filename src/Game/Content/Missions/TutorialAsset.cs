/*
 * Holds the states of the tutorials in one array, where tutorialId tells them apart.
 */
namespace Game;

public sealed partial class TutorialAsset : DataAsset
{
    public TutorialState[] tutorialStates = [];
}
