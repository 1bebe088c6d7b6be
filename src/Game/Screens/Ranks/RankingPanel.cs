namespace Game;

/// <summary>A ranking: the player's row stands where he saw it last, and moves from there to its place of today.</summary>
public abstract class RankingPanel : GUIPanel
{
    /// <summary>Seconds before the row moves, so that the player finds it.</summary>
    protected const float FirstLook = 1;
    /// <summary>Seconds for all places together, and the most for one of them.</summary>
    private const float MoveTime = 1, LongestStep = 0.25f;
    private const float Raised = 1.05f, ScrollPull = 10;

    public ScrollView ScrollRect = null!;
    public UiRect LeaderboardLayout = null!;
    /// <summary>Lies above the list at the same place, for the row that moves.</summary>
    public UiRect PlayerMoverLayout = null!;
    public LeaderboardRowTemplate LeaderboardTemplate = null!;
    public Sprite PlayerBg = null!;
    public Sprite NPCBg = null!;
    /// <summary>The coins of the first two places.</summary>
    public Sprite FirstCoin = null!;
    public Sprite SecondCoin = null!;

    protected List<LeaderboardRowTemplate> rows { get; } = new(12);
    protected int playerRowIndex { get; set; }
    protected RoutineHandle routineHandle { get; set; }

    protected static DataHandler Data => DataHandler.instance!;
    protected static GeneralConfigsAsset Configs => ResLoad.instance!.generalConfigsAsset;

    public override void OnCloseStarted()
    {
        Routines.Shared.Kill(routineHandle);
        routineHandle = default;
        Data.userData.setInt(SaveItemId.Leaderboard_Previous_Seen_Rank, Data.GetLeaderboardRank());
    }

    protected static float StepTime(int places) => places < 1 ? LongestStep : MathF.Min(MoveTime / places, LongestStep);

    protected void ClearRows()
    {
        Tools.destroyChildren(LeaderboardLayout.Node);
        rows.Clear();
    }

    /// <summary>Of equal scores the earlier one stays above.</summary>
    protected LeaderboardRowTemplate AddOpponent(string name, SpriteId icon, int score)
    {
        int index = rows.FindIndex(row => row.UserScore < score);
        return AddRow(name, icon, score, index < 0 ? rows.Count : index);
    }

    protected LeaderboardRowTemplate AddPlayer(int score, int index)
    {
        playerRowIndex = Math.Clamp(index, 0, rows.Count);
        LeaderboardRowTemplate row = AddRow(LocalizationTable.Get(TextId.txt_you), SpriteId.Mini_Korvel, score, playerRowIndex);
        row.player = true;
        return row;
    }

    protected virtual void SetRowPlace(LeaderboardRowTemplate row, int index)
    {
        row.RowNumberText.Text = ByteOrderUtil.IntToText(index + 1);
        row.Bg.Sprite = row.player ? PlayerBg : NPCBg;
        row.CoinImg.Sprite = index switch { 0 => FirstCoin, 1 => SecondCoin, _ => LeaderboardTemplate.CoinImg.Sprite };
    }

    /// <summary>Numbers all rows, and shows the player's with two others above it.</summary>
    protected void ShowRows()
    {
        for (int i = 0; i < rows.Count; i++) SetRowPlace(rows[i], i);
        UiRect row = RectOf(rows[playerRowIndex]);
        LeaderboardLayout.AnchoredPosition = new Vector2(0, -row.Node.LocalPosition.Y - 2 * row.Size.Y);
        ScrollRect.Position = Math.Clamp(ScrollRect.Position, 0, 1);
    }

    /// <summary>Moves the player's row on, a place at a time, for as long as it passes the next one.</summary>
    protected IEnumerator<Wait> MovePlayerRow(int direction, float stepTime, Predicate<LeaderboardRowTemplate> passes, SoundEffectId sound)
    {
        int start = playerRowIndex;
        Node moving = rows[start].Node;
        SwitchLayout(false);
        float time = 0;
        for (int next = start + direction; next >= 0 && next < rows.Count && passes(rows[next]); next += direction)
        {
            Lift(moving);
            Node passed = rows[next].Node;
            float from = moving.LocalPosition.Y, to = passed.LocalPosition.Y;
            for (; ; time += Time.Delta)
            {
                float way = MathF.Min(time / stepTime, 1);
                // The two rows change places.
                MoveTo(moving, float.Lerp(from, to, way));
                MoveTo(passed, float.Lerp(to, from, way));
                Follow(moving, way);
                if (way >= 1) break;
                yield return Wait.NextFrame;
            }
            // What a long frame leaves over belongs to the next place.
            time -= stepTime;
            if (sound != SoundEffectId.None) Play(sound);
            playerRowIndex = next;
            SetRowPlace(rows[start], next);
            SetRowPlace(rows[next], next - direction);
        }
        LeaderboardRowTemplate row = rows[start];
        rows.RemoveAt(start);
        rows.Insert(playerRowIndex, row);
        moving.SetParent(LeaderboardLayout.Node);
        moving.SiblingIndex = playerRowIndex;
        moving.LocalScale = Vector3.One;
        SwitchLayout(true);
    }

    /// <summary>Raises the row above the others.</summary>
    protected void Lift(Node row)
    {
        AlignMover();
        if (row.Parent == PlayerMoverLayout.Node) return;
        row.SetParent(PlayerMoverLayout.Node);
        row.LocalScale = new Vector3(Raised, Raised, 1);
    }

    protected void SwitchLayout(bool on)
    {
        LeaderboardLayout.Node.Get<ColumnLayout>()!.Enabled = on;
        LeaderboardLayout.Node.Get<SizeFitter>()!.Enabled = on;
    }

    private LeaderboardRowTemplate AddRow(string name, SpriteId icon, int score, int index)
    {
        LeaderboardRowTemplate row = LeaderboardTemplate.Node.Copy(LeaderboardLayout.Node).Get<LeaderboardRowTemplate>()!;
        ResLoad.ShowAsync(ResLoad.GetImageAsync(icon), row.UserAvatarImage);
        row.UserNameText.Text = name;
        row.UserScoreText.Text = ByteOrderUtil.IntToText(score);
        row.UserScore = score;
        rows.Insert(index, row);
        row.Node.SiblingIndex = index;
        row.Node.Active = true;
        return row;
    }

    private void AlignMover()
    {
        PlayerMoverLayout.Size = LeaderboardLayout.Size;
        PlayerMoverLayout.Node.LocalPosition = LeaderboardLayout.Node.LocalPosition;
    }

    /// <summary>The list follows the row, and arrives together with it.</summary>
    private void Follow(Node row, float way)
    {
        // The first row's middle stands for the list's top, the last one's for its end.
        float height = row.Get<UiRect>()!.Size.Y;
        float wanted = Math.Clamp((row.LocalPosition.Y + height / 2) / (LeaderboardLayout.Size.Y - height) + 1, 0, 1);
        ScrollRect.Position = float.Lerp(ScrollRect.Position, wanted, MathF.Max(1 - MathF.Exp(-ScrollPull * Time.Delta), way * way * way));
        AlignMover();
    }

    private static void MoveTo(Node row, float height) => row.LocalPosition = row.LocalPosition with { Y = height };
    private static UiRect RectOf(LeaderboardRowTemplate row) => row.Node.Get<UiRect>()!;
}
