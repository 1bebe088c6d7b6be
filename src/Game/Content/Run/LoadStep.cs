namespace Varnel.Base;

/// <summary>Steps of the start; reports send their names.</summary>
public enum LoadStep
{
    LoadDatabase1, LoadDatabase2, LoadBundles, LoadInitScene, LoadTranslations, LoadSaveData, LoadFirstAssets, LoadMenu,
}
