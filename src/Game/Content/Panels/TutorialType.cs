/*
 * Names the tutorials; a value inserted in the middle shifts the numbers of those after it.
 */
namespace Game;

public enum TutorialType { None, Movement, Glove, CollectHammer, Glide, Stunt, CollectLetter }
