/*
 * Checks that a speed factor works on the remembered original speed, so that 10 times 1.5 stays 15
 * when applied twice instead of growing to 22.5, and that a copied asset holds NaN for no
 * remembered speed.
 */
namespace Game.Tests;

public sealed class MovementSettingsTests
{
    [Fact]
    public void Factors_never_add_up_and_a_copy_remembers_none()
    {
        GeneralConfigsAsset shipped = new();
        shipped.BasicRunnerSettings.MovementSpeed = 10;
        shipped.BasicRunnerSettings.MultiplyMovementSpeed(1.5f);
        shipped.BasicRunnerSettings.MultiplyMovementSpeed(1.5f);
        Assert.Equal(15, shipped.BasicRunnerSettings.MovementSpeed);

        GeneralConfigsAsset copy = (GeneralConfigsAsset)shipped.Copy();
        Assert.True(float.IsNaN(copy.BasicRunnerSettings.OrigMovementSpeed));
    }
}
