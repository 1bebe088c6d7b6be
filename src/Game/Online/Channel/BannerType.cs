/*
 * KeldaSdk.ShowBanner casts these to int, so Bottom goes out as 0 and Top as 1; their order
 * matters.
 */
namespace Game;

public enum BannerType { Bottom, Top }
