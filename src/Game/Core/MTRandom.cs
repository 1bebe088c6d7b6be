namespace Varnel.Base;

/// <summary>The Mersenne Twister, whose numbers are the same for the same seed everywhere.</summary>
public partial class MTRandom;
