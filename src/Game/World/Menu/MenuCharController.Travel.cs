namespace Game;

// How characters come, change places and leave.
public sealed partial class MenuCharController
{
    // Seconds between two who come, and between two who leave.
    private const float ArrivalInterval = 0.25f, DepartureInterval = 0.05f;
    /// <summary>Seconds between two who change places.</summary>
    private const float Interval = 0.2f;
    internal const float TimeToGo = 0.35f;
    /// <summary>Seconds before a run whose popup about the bonus has just closed.</summary>
    private const float RunDelay = 0.5f;
    private const string Teleport = "char_select-teleport";

    private static readonly int PlayId = Animator.Id("Play");

    private RoutineHandle entranceAnimsHandle, swapHandle;

    public void PlayEntranceAnims()
    {
        if (AllowInput) entranceAnimsHandle = Run(Enter());
    }

    public void CancelEntranceAnims() => Routines.Shared.Kill(entranceAnimsHandle);
    public void CancelSwap() => Routines.Shared.Kill(swapHandle);

    /// <summary>Lets the first character come to where the second one is, and the other way round.</summary>
    public void SwapPositions(CharacterType char1, CharacterType char2, bool startRunAfterSwap)
    {
        if (char1 == char2 || !AllowInput) return;
        Animator? from = GetCharacterTeleporter(char1), to = GetCharacterTeleporter(char2);
        if (from == null || to == null)
        {
            ResetCharacters();
            return;
        }
        int first = GetCharacterID(char1), second = GetCharacterID(char2);
        (charModels![second], charModels[first]) = (charModels[first], charModels[second]);
        swapHandle = Run(Swap(from, to, startRunAfterSwap ? char1 : CharacterType.None));
    }

    /// <summary>Lets all leave one after another, the front one last and only when he does not run. The first one is heard.</summary>
    internal IEnumerable<Wait> SendAway(bool playerToo)
    {
        Node player = LayerIds.PlayerTransform!;
        bool isHeard = true;
        for (int i = characterTeleportSlots.Length - 1; i >= 0; i--)
        {
            Animator slot = characterTeleportSlots[i];
            if (slot == null || !IsSlotOccupied(i)) continue;
            Node character = slot.Node.Child(0);
            // Some characters may not have arrived yet.
            if (character.LocalScale == Vector3.Zero || i == 0 && character == player && !playerToo) continue;
            Depart(slot, isHeard);
            isHeard = false;
            if (character != player) SlowMotionController.DeactivateAfter(character, TimeToGo);
            // Nobody comes behind the front one.
            if (i > 0) yield return Wait.Seconds(DepartureInterval);
        }
    }

    /// <summary>Waits until the runner stands on his plate; one who has not come yet does so now.</summary>
    internal IEnumerable<Wait> WaitForRunner()
    {
        Animator slot = characterTeleportSlots[0];
        if (LayerIds.PlayerTransform!.LocalScale == Vector3.Zero || IsMoving() && slot.State().NormalizedTime < 0.5f) Appear(slot);
        while (IsMoving()) yield return Wait.NextFrame;

        bool IsMoving() => slot.State().Is(Teleport);
    }

    private IEnumerator<Wait> Enter()
    {
        while (Panels.ongoingPanelLoad == PanelId.UiCanvas_Home || Panels.isPanelActiveOrLoading(PanelId.UiCanvas_MissionJournal))
            yield return Wait.NextFrame;
        TryEnableCharacterButtons(false);
        while (menuPrefabLoadHandle.IsRunning || !Panels.isPanelActiveOrLoading(PanelId.UiCanvas_Home)
            || Panels.isPanelActiveOrLoading(PanelId.UiCanvas_Leaderboards)) yield return Wait.NextFrame;
        for (int i = 0; i < characterTeleportSlots.Length; i++)
        {
            Animator slot = characterTeleportSlots[i];
            if (slot == null || !IsSlotOccupied(i)) continue;
            Appear(slot);
            if (i == 0) AudioSystem.instance!.playEffectClip(SoundEffectId.ChuangRu, force: false);
            yield return Wait.Seconds(ArrivalInterval);
        }
        entranceAnimsHandle = default;
        TryEnableCharacterButtons(true);
    }

    private IEnumerator<Wait> Swap(Animator from, Animator to, CharacterType runner)
    {
        bool exchanged = false;
        try
        {
            while (Panels.ongoingPanelLoad == PanelId.UiCanvas_Home) yield return Wait.NextFrame;
            TryEnableCharacterButtons(false);
            while (menuPrefabLoadHandle.IsRunning) yield return Wait.NextFrame;
            if (runner != CharacterType.None)
            {
                yield return Wait.NextFrame;
                while (Panels.isPanelActiveOrLoading(PanelId.UiCanvas_Popup)) yield return Wait.NextFrame;
                TryEnableCharacterButtons(false);
                yield return Wait.Seconds(RunDelay);
            }
            Depart(from);
            yield return Wait.Seconds(Interval);
            Depart(to);
            yield return Wait.Seconds(TimeToGo);
            exchanged = true;
            SlowMotionController.SwapChildren(from.Node, to.Node, keepWorld: false);
            Arrive(from);
            yield return Wait.Seconds(Interval);
            Arrive(to);
            yield return Wait.Seconds(TimeToGo);
        }
        finally
        {
            // Whoever ends the swap early finds both in their new places.
            if (!exchanged) SlowMotionController.SwapChildren(from.Node, to.Node, keepWorld: false);
        }
        if (runner == CharacterType.None)
        {
            swapHandle = default;
            TryEnableCharacterButtons(true);
            yield break;
        }
        foreach (Wait wait in StartRunWith(runner)) yield return wait;
    }

    private void Appear(Animator slot)
    {
        Node character = slot.Node.Child(0);
        slot.Play(Teleport, layer: 0, 0.5f);
        // The character can be drawn before the animator's turn, and would stand there for a frame.
        slot.Advance(0);
        character.LocalScale = Vector3.One;
        character.Get<MainCharacterController>()!.Shadow!.Active = true;
        PlayMenuEffect(teleportInEffect, slot.Node.Position);
    }

    private void Depart(Animator slot, bool isHeard = true)
    {
        slot.SetTrigger(PlayId);
        PlayMenuEffect(teleportOutEffect, slot.Node.Position);
        if (isHeard) AudioSystem.instance!.playEffectClip(SoundEffectId.ChuangChu, force: false);
    }

    private void Arrive(Animator slot)
    {
        PlayMenuEffect(teleportInEffect, slot.Node.Position);
        AudioSystem.instance!.playEffectClip(SoundEffectId.ChuangRu, force: false);
    }
}
