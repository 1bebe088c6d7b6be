namespace Game;

/// <summary>A word in boxes, one for each letter.</summary>
public static class LetterBoxes
{
    /// <summary>Fills the row anew with copies of the box, whose first child holds the letter. Answers the letters.</summary>
    public static UiText[] Show(string word, UiRect row, UiRect box)
    {
        Tools.destroyChildren(row.Node);
        UiText[] letters = new UiText[word.Length];
        for (int i = 0; i < letters.Length; i++)
        {
            Node copy = box.Node.Copy(row.Node);
            letters[i] = copy.Child(0).GetBelow<UiText>(inactive: true)!;
            letters[i].Text = word[i].ToString();
            copy.Active = true;
        }
        return letters;
    }
}
